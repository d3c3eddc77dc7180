import { Linking } from 'react-native';
import type { Links } from '../contracts/Links';
import { renewTimeZone } from '../device/renewTimeZone';
import { takePaymentLink } from '../services/stripe';

/** Not the links of banks that return to a payment, nor the address that starts a development build. */
const opensScreen = (url: string) =>
	!takePaymentLink(url) && !/^[^:]+:\/\/expo-development-client\b/.test(url);

export const links: Links = {
	async getInitialUrl() {
		const url = await Linking.getInitialURL();
		return url && opensScreen(url) ? url : null;
	},
	onUrl(listener) {
		const subscription = Linking.addEventListener('url', ({ url }) => {
			// A link arrives before the app is active again.
			renewTimeZone();
			if (opensScreen(url)) listener(url);
		});
		return () => subscription.remove();
	},
	canOpen: (url) => Linking.canOpenURL(url),
	async open(url) {
		await Linking.openURL(url);
	},
	openSettings: () => Linking.openSettings(),
};
