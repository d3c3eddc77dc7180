import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { statusBar } from '@/platform/statusBar';
import { Colors } from '../theme/Colors';

/** On Android the clock would stand on a bar of its own. */
export function usePhotosBeneathStatusBar() {
	useFocusEffect(
		useCallback(
			() =>
				DeviceProfile.isAndroid
					? statusBar.push({ background: Colors.transparent, content: 'light' })
					: undefined,
			[],
		),
	);
}
