import { addEventListener } from '@react-native-community/netinfo';

import type { OnNetworkChange } from './network.types';

export const onNetworkChange: OnNetworkChange = (listener) =>
  addEventListener(({ isConnected, isInternetReachable }) =>
    // not yet determined counts as reachable
    listener(isConnected === true && isInternetReachable !== false),
  );
