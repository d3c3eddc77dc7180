import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { statusBar } from '@/platform/statusBar';
import { afterPopup } from '../popups/afterPopup';
import { Colors } from '../theme/Colors';

/** On Android the clock would stand on a bar of its own. */
export function usePhotosBeneathStatusBar() {
	useFocusEffect(
		useCallback(() => {
			if (!DeviceProfile.isAndroid) return;
			const restore = statusBar.push({ background: Colors.transparent, content: 'light' });
			// The photos are still to be seen beneath a popup, and would move down with the bar's return.
			return () => afterPopup(restore);
		}, []),
	);
}
