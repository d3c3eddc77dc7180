import { Platform, Settings } from 'react-native';
import type { SystemSettings } from './contracts/Stores';

export const systemSettings: SystemSettings = {
	get(name) {
		const value: unknown = Platform.OS === 'ios' ? Settings.get(name) : null;
		return typeof value === 'string' ? value : null;
	},
	remove(name) {
		if (Platform.OS === 'ios') Settings.set({ [name]: null });
	},
};
