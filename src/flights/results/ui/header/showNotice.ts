import { showMessage } from 'react-native-flash-message';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { Fonts } from '@/ui/theme/Fonts';

/** A word at the top of the screen that leaves by itself. */
export const showNotice = (message: string) =>
	showMessage({
		message,
		backgroundColor: 'rgb(245, 247, 255)',
		color: 'rgb(16, 38, 67)',
		hideStatusBar: true,
		titleStyle: {
			fontFamily: Fonts.medium,
			fontSize: 16,
			marginTop: DeviceProfile.isAndroid ? 10 : 0,
			textAlign: 'center',
		},
	});
