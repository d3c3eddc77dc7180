import type { ThemedOptions } from '@/navigation/ScreenTable';
import { NavigationBarBackButton, NavigationBarLeftButton } from '@/ui/screen/navigationBarButtons';
import { getThemeHeaderOptions } from '@/ui/theme/navigationOptions';

/** In the stacks of the tabs and those within them: only the very first screen has nowhere to go back to. */
export const tabStackHeader: ThemedOptions = ({ theme }) => ({
	...getThemeHeaderOptions(theme.dark ? 'dark' : 'light'),
	headerBackVisible: false,
	headerLeft: ({ canGoBack }) => canGoBack && <NavigationBarBackButton />,
});

/** In the stacks that lie over the tabs: their first screen closes them. */
export const flowHeader: ThemedOptions = (screen) => ({
	...tabStackHeader(screen),
	headerLeft: () => <NavigationBarLeftButton />,
});
