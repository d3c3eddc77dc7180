import { Platform, StatusBar as SystemStatusBar } from 'react-native';
import type { StatusBar, StatusBarLook } from './contracts/Screen';

const toProps = ({ content, background, isHidden }: StatusBarLook) => ({
	animated: false,
	...(content && { barStyle: `${content}-content` as const }),
	...(background !== undefined && { backgroundColor: background }),
	...(isHidden !== undefined && { hidden: isHidden }),
});

export const statusBar: StatusBar = {
	set({ content, background, isHidden }) {
		if (content) SystemStatusBar.setBarStyle(`${content}-content`);
		if (background !== undefined && Platform.OS === 'android') {
			SystemStatusBar.setBackgroundColor(background);
		}
		if (isHidden !== undefined) SystemStatusBar.setHidden(isHidden);
	},
	push(look) {
		const entry = SystemStatusBar.pushStackEntry(toProps(look));
		return () => SystemStatusBar.popStackEntry(entry);
	},
};
