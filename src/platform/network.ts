import NetInfo from '@react-native-community/netinfo';
import type { NetworkService } from './records';

export const { listenNetworkAccess }: NetworkService = {
  // Not yet known counts as connected: a request finds out soon enough, and nobody sees a false alarm.
  listenNetworkAccess: handler => NetInfo.addEventListener(state => handler(state.isConnected !== false)),
};
