import { Linking } from 'react-native';
import type { Links } from './contracts/Links';

export const links: Links = {
	getInitialUrl: () => Linking.getInitialURL(),
	onUrl(listener) {
		const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
		return () => subscription.remove();
	},
	canOpen: (url) => Linking.canOpenURL(url),
	async open(url) {
		await Linking.openURL(url);
	},
	openSettings: () => Linking.openSettings(),
};
