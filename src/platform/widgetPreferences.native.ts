/*
 * Writes a text into a named group of preferences, which is selected before the write.
 */
import DefaultPreference from 'react-native-default-preference';
import type { WidgetPreferences } from './contracts/Stores';

export const widgetPreferences: WidgetPreferences = {
	async setItem(group, name, text) {
		await DefaultPreference.setName(group);
		await DefaultPreference.set(name, text);
	},
};
