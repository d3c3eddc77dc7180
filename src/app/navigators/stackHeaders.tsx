import type { Theme } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { NavigationBarBackButton } from '@/ui/screen/NavigationBarBackButton';
import { NavigationBarLeftButton } from '@/ui/screen/NavigationBarLeftButton';
import { getThemeHeaderOptions } from '@/ui/theme/headerOptions';

type Drawing = { theme: Theme };

export const schemeOf = ({ dark }: Theme) => (dark ? 'dark' : 'light');

/** In the stacks of the tabs, whose first screen has nowhere to go back to. */
export const tabStackHeader = ({ theme }: Drawing): NativeStackNavigationOptions =>
	getThemeHeaderOptions(schemeOf(theme));

/** In a stack within a tab's stack: no system knows that its first screen has something beneath it. */
export const innerStackHeader = (drawing: Drawing): NativeStackNavigationOptions => ({
	...tabStackHeader(drawing),
	headerBackVisible: false,
	headerLeft: () => <NavigationBarBackButton />,
});

/** In the stacks that lie over the tabs: their first screen closes them. */
export const flowHeader = (drawing: Drawing): NativeStackNavigationOptions => ({
	...tabStackHeader(drawing),
	headerBackVisible: false,
	headerLeft: () => <NavigationBarLeftButton />,
});
