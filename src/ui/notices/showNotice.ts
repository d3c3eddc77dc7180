import { showMessage } from 'react-native-flash-message';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { Colors } from '../theme/Colors';
import { Typography } from '../theme/theme';

const kinds = {
	info: { backgroundColor: Colors.aliceBlue, color: Colors.marine },
	success: { backgroundColor: Colors.green, color: Colors.white },
	failure: { backgroundColor: Colors.lipstick, color: Colors.white },
};

/** A word at the top of the screen that leaves by itself, after `duration` milliseconds. */
export const showNotice = (message: string, kind: keyof typeof kinds = 'info', duration = 1850) =>
	showMessage({
		message,
		duration,
		...kinds[kind],
		hideStatusBar: true,
		titleStyle: {
			...Typography.heading,
			marginTop: DeviceProfile.isAndroid ? 10 : 0,
			textAlign: 'center',
		},
	});
