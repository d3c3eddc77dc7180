import { useWindowDimensions } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/** Points. An iPad's app may get only a third of the screen, and a foldable may be closed. */
const NARROWEST_TABLET_LAYOUT = 600;

/** Whether this is a tablet whose window has room for layouts that need the width. */
export function useHasTabletWidth(): boolean {
	const { width } = useWindowDimensions();
	return DeviceProfile.isPad && width >= NARROWEST_TABLET_LAYOUT;
}
