import { addEventListener, configure } from '@react-native-community/netinfo';

import type { OnNetworkChange } from './network.types';

/** Milliseconds between two looks at a server that answers. */
const CHECK_INTERVAL = 5 * 60 * 1000;

export const onNetworkChange: OnNetworkChange = (listener, server) => {
  configure({
    reachabilityUrl: server,
    reachabilityTest: () => Promise.resolve(true),
    reachabilityLongTimeout: CHECK_INTERVAL,
    // Android would ask Google, which some networks block while ours works
    useNativeReachability: false,
  });
  return addEventListener(({ isConnected, isInternetReachable }) =>
    // not yet determined counts as reachable
    listener(isConnected === true && isInternetReachable !== false),
  );
};
