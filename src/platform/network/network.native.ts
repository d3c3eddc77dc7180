/*
 * Reports the phone's connection through NetInfo, once when asked or continuously to a listener.
 */
import NetInfo from '@react-native-community/netinfo';
import type { Network } from '../contracts/Network';

export const network: Network = {
	isConnected: async () => (await NetInfo.fetch()).isConnected,
	subscribe: (listener) => NetInfo.addEventListener(({ isConnected }) => listener(isConnected)),
};
