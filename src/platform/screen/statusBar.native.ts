import { Platform, StatusBar as SystemStatusBar } from 'react-native';
import type { StatusBar, StatusBarLook } from '../contracts/Screen';

const toProps = ({ content, background, isHidden }: StatusBarLook) => ({
	animated: false,
	...(content && { barStyle: `${content}-content` as const }),
	// The app must begin beneath a transparent bar, or the window's own colour shows through.
	...(background !== undefined && {
		backgroundColor: background,
		translucent: background === 'transparent',
	}),
	...(isHidden !== undefined && { hidden: isHidden }),
});

export const statusBar: StatusBar = {
	set({ content, background, isHidden }) {
		if (content) SystemStatusBar.setBarStyle(`${content}-content`);
		if (background !== undefined && Platform.OS === 'android') {
			SystemStatusBar.setBackgroundColor(background);
			// This colour also replaces that of pushed looks. Changing the stack applies them again.
			SystemStatusBar.popStackEntry(SystemStatusBar.pushStackEntry({}));
		}
		if (isHidden !== undefined) SystemStatusBar.setHidden(isHidden);
	},
	push(look) {
		const entry = SystemStatusBar.pushStackEntry(toProps(look));
		return () => SystemStatusBar.popStackEntry(entry);
	},
};
