import { DeviceProfile } from '@/core/device/DeviceProfile';

/** Sizes that give way on the small phone. */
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
