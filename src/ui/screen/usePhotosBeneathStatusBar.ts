import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { statusBar } from '@/platform/screen/statusBar';
import { afterPopup } from '../popups/afterPopup';
import { Colors } from '../theme/Colors';

/** Lets photos continue below Android's status bar, which otherwise has a background. */
export function usePhotosBeneathStatusBar() {
	useFocusEffect(
		useCallback(() => {
			if (!DeviceProfile.isAndroid) return;
			const restore = statusBar.push({ background: Colors.transparent, content: 'light' });
			// The photos are still visible behind a popup, and would move down when the bar returns.
			return () => afterPopup(restore);
		}, []),
	);
}
