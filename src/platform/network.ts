import { addEventListener, configure } from '@react-native-community/netinfo';

import type { OnNetworkChange } from './network.types';

export const onNetworkChange: OnNetworkChange = (listener, server) => {
  // phones that cannot tell by themselves would otherwise ask a server that some countries block
  configure({ reachabilityUrl: server, reachabilityTest: () => Promise.resolve(true) });
  return addEventListener(({ isConnected, isInternetReachable }) =>
    // not yet determined counts as reachable
    listener(isConnected === true && isInternetReachable !== false),
  );
};
