import { PixelRatio } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/** Sizes that are smaller on small phones. */
export const Style = {
	normalButtonHeight: 44,
	get compatibleBigButtonHeight() {
		return DeviceProfile.isIphone5 ? 44 : 50;
	},
	get compatibleBigButtonFontSize() {
		return DeviceProfile.isIphone5 ? 14 : 16;
	},
	compatibleFontSize: (size: number) => (DeviceProfile.isIphone5 ? Math.floor(size * 0.8) : size),
};

export const StyleHelper = {
	/** For scroll views. */
	indicatorStyle: DeviceProfile.isIOS ? ('black' as const) : undefined,
	switchScale: DeviceProfile.isIOS ? 0.8 : 1.2,
	flex1: { flex: 1 },
};

/** The card of a popup or a selection sheet. */
export const AlertStyle = {
	maxWidth: DeviceProfile.isPad ? 375 : undefined,
	borderRadius: 4,
	boxShadow: '0 1px 30px rgba(195, 210, 219, 0.3)',
};
export const DarkAlertStyle = { ...AlertStyle, boxShadow: '0 1px 30px rgba(45, 49, 51, 0.3)' };

/** A font size that scales with the width of the phone. */
export function normalizeFontSize(size: number, screen: { width: number } = DeviceProfile.screen) {
	const scale = DeviceProfile.isPad ? 1 : screen.width / 375;
	return Math.round(PixelRatio.roundToNearestPixel(size * scale)) - 2;
}

/** The side padding that limits the width of a screen's content on tablets. */
export function defaultContainerHorizontalPadding(
	phonePadding = 0,
	tabletExtra = 0,
	{ width, height }: { width: number; height: number } = DeviceProfile.screen,
) {
	if (!DeviceProfile.isPad) return phonePadding;
	const column = width > height ? 600 : 750;
	const padding = Math.floor((width - column) / 2) + tabletExtra;
	// A window that is hardly wider than a phone has no room beside the column.
	return padding > 0 ? padding : phonePadding;
}
