import NetInfo, { useNetInfo } from '@react-native-community/netinfo';
import type { InternetReachability } from './types';

/** Reports the present state first, then every change of the network. */
export const onNetworkChange = (
  listener: (isInternetReachable: InternetReachability) => void,
): (() => void) => NetInfo.addEventListener((state) => listener(state.isInternetReachable));

export const useIsInternetReachable = (): InternetReachability => useNetInfo().isInternetReachable;
