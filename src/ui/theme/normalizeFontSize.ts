import { PixelRatio } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/** A font size that follows the width of the phone. */
export function normalizeFontSize(size: number, screen: { width: number } = DeviceProfile.screen) {
	const scale = DeviceProfile.isPad ? 1 : screen.width / 375;
	return Math.round(PixelRatio.roundToNearestPixel(size * scale)) - 2;
}
