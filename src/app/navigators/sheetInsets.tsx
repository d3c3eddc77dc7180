import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/**
 * Spread into a route that slides up. On iPhones it opens as a sheet below the status bar, so its
 * insets have to be measured inside the sheet. On other devices it fills the window, where
 * measuring during the animation would make the content jump.
 */
export const sheetInsets = DeviceProfile.isIOS
	? {
			layout: ({ children }: { children: ReactNode }) => (
				<SafeAreaProvider>{children}</SafeAreaProvider>
			),
		}
	: {};
