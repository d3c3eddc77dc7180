import type { ViewStyle } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { AlertStyle, DarkAlertStyle } from '../theme/Style';
import type { ThemeName } from '../theme/theme';

/** A sheet on phones, a popup in the middle of a tablet's screen. */
export const SHEET_MODE = DeviceProfile.isPad ? 'alert' : 'bottom';

/** The frame of what is shown in `SHEET_MODE`. */
export const sheetFrame = (theme: ThemeName): ViewStyle => ({
	overflow: 'hidden',
	...(DeviceProfile.isPad
		? { ...(theme === 'dark' ? DarkAlertStyle : AlertStyle), width: AlertStyle.maxWidth }
		: { borderTopLeftRadius: 12, borderTopRightRadius: 12 }),
});

/** For tall content: a sheet on phones, a panel at the side of a tablet's screen. */
export const TALL_SHEET_MODE = DeviceProfile.isPad ? 'leftPanel' : 'fullScreenBottom';
