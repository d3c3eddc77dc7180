import type { ThemedOptions } from '@/navigation/ScreenTable';
import { NavigationBarBackButton, NavigationBarLeftButton } from '@/ui/screen/navigationBarButtons';
import { getThemeHeaderOptions } from '@/ui/theme/navigationOptions';

/**
 * For the stacks in the tabs and their nested stacks: only the very first screen has no back
 * button.
 */
export const tabStackHeader: ThemedOptions = ({ theme }) => ({
	...getThemeHeaderOptions(theme.dark ? 'dark' : 'light'),
	headerBackVisible: false,
	headerLeft: ({ canGoBack }) => canGoBack && <NavigationBarBackButton />,
});

/** For the stacks above the tabs: their first screen closes the stack. */
export const flowHeader: ThemedOptions = (screen) => ({
	...tabStackHeader(screen),
	headerLeft: () => <NavigationBarLeftButton />,
});
