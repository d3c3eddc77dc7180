import type { Theme } from '@react-navigation/native';
import { getTopTabBarOptions } from '../theme/getTopTabBarOptions';

/** What all screens with a row of tabs at the top have in common. */
export const topTabs = {
	// By default hidden tabs take the keyboard from whatever opens above them.
	keyboardDismissMode: 'on-drag' as const,
	screenOptions: ({ theme }: { theme: Theme }) =>
		getTopTabBarOptions(theme.dark ? 'dark' : 'light'),
};
