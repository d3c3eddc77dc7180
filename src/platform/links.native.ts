import { Linking } from 'react-native';
import type { Links } from './contracts/Links';
import { renewTimeZone } from './phone/renewTimeZone';

/** Development builds are started by an address that isn't a link to a screen. */
const isStartCommand = (url: string) => /^[^:]+:\/\/expo-development-client\b/.test(url);

export const links: Links = {
	async getInitialUrl() {
		const url = await Linking.getInitialURL();
		return url && !isStartCommand(url) ? url : null;
	},
	onUrl(listener) {
		const subscription = Linking.addEventListener('url', ({ url }) => {
			// A link arrives before the app is active again.
			renewTimeZone();
			if (!isStartCommand(url)) listener(url);
		});
		return () => subscription.remove();
	},
	canOpen: (url) => Linking.canOpenURL(url),
	async open(url) {
		await Linking.openURL(url);
	},
	openSettings: () => Linking.openSettings(),
};
