import type { Theme } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { NavigationBarBackButton } from '@/ui/screen/NavigationBarBackButton';
import { NavigationBarLeftButton } from '@/ui/screen/NavigationBarLeftButton';
import { getThemeHeaderOptions } from '@/ui/theme/headerOptions';

type Drawing = { theme: Theme };

/** In the stacks of the tabs and those within them: only the very first screen has nowhere to go back to. */
export const tabStackHeader = ({ theme }: Drawing): NativeStackNavigationOptions => ({
	...getThemeHeaderOptions(theme.dark ? 'dark' : 'light'),
	headerBackVisible: false,
	headerLeft: ({ canGoBack }) => canGoBack && <NavigationBarBackButton />,
});

/** In the stacks that lie over the tabs: their first screen closes them. */
export const flowHeader = (drawing: Drawing): NativeStackNavigationOptions => ({
	...tabStackHeader(drawing),
	headerLeft: () => <NavigationBarLeftButton />,
});
