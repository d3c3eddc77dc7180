import { Platform, StatusBar as SystemStatusBar } from 'react-native';
import type { StatusBar, StatusBarLook } from './contracts/Screen';

const toProps = ({ content, background, isHidden }: StatusBarLook) => ({
	animated: false,
	...(content && { barStyle: `${content}-content` as const }),
	// A transparent bar would show the window's own colour as long as the screens begin below it.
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
			// It shows at once, also over what was pushed: a change there puts that on top again.
			SystemStatusBar.popStackEntry(SystemStatusBar.pushStackEntry({}));
		}
		if (isHidden !== undefined) SystemStatusBar.setHidden(isHidden);
	},
	push(look) {
		const entry = SystemStatusBar.pushStackEntry(toProps(look));
		return () => SystemStatusBar.popStackEntry(entry);
	},
};
