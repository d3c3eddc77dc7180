import { Linking } from 'react-native';
import type { Links } from './contracts/Links';

/** The command that starts a development build opens the app by an address that asks for no screen. */
const isStartCommand = (url: string) => /^[^:]+:\/\/expo-development-client\b/.test(url);

export const links: Links = {
	async getInitialUrl() {
		const url = await Linking.getInitialURL();
		return url && !isStartCommand(url) ? url : null;
	},
	onUrl(listener) {
		const subscription = Linking.addEventListener('url', ({ url }) => {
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
