import type { ViewStyle } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/** Points. */
const maxChartsWidth = 700;

/** Centres the charts and their controls on tablets. */
export const column: ViewStyle = DeviceProfile.isPad
	? { alignSelf: 'center', maxWidth: '95%', width: maxChartsWidth }
	: { alignSelf: 'stretch' };
