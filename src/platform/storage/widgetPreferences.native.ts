import { Platform } from 'react-native';
import DefaultPreference from 'react-native-default-preference';
import type { WidgetPreferences } from '../contracts/Stores';

export const widgetPreferences: WidgetPreferences = {
	async setItem(group, name, text) {
		// On Android this would name another file than the app's usual one.
		if (Platform.OS === 'ios') await DefaultPreference.setName(group);
		await DefaultPreference.set(name, text);
	},
};
