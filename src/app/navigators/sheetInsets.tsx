import type { ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/**
 * Spread into a route that slides up. On iPhones it is a sheet that begins below the status bar, so the insets are
 * measured in the sheet itself. Elsewhere it fills the window, and measuring it on its way up would make it jump.
 */
export const sheetInsets = DeviceProfile.isIOS
	? {
			layout: ({ children }: { children: ReactNode }) => (
				<SafeAreaProvider>{children}</SafeAreaProvider>
			),
		}
	: {};
