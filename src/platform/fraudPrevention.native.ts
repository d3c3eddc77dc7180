import { getAndroidId, getIosIdForVendorAsync } from 'expo-application';
import { Platform } from 'react-native';
import type { FraudPrevention } from './contracts/OutsideServices';

/** Bound to no service yet, so that bookings carry the phone's own id: the start of the service belongs here. */
export const fraudPrevention: FraudPrevention = {
	getDeviceId: async () =>
		Platform.OS === 'ios' ? ((await getIosIdForVendorAsync()) ?? '') : getAndroidId(),
	async initialize() {},
};
