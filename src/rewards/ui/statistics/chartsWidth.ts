import type { ViewStyle } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/** Points. */
const maxChartsWidth = 700;

/** On tablets the charts and what belongs to them stand in the middle. */
export const column: ViewStyle = DeviceProfile.isPad
	? { alignSelf: 'center', width: maxChartsWidth }
	: { alignSelf: 'stretch' };
