/*
 * Logs the texts meant for a widget and keeps them in the browser.
 */
import { createBrowserStore } from '../browser/createBrowserStore';
import type { WidgetPreferences } from '../contracts/Stores';
import { journal } from '../journal';

const store = createBrowserStore('widget');

export const widgetPreferences: WidgetPreferences = {
	async setItem(group, name, text) {
		journal.write('widgetPreferences', 'setItem', { group, [name]: text });
		// The name alone is the key; the group only reaches the journal.
		store.set(name, text);
	},
};
