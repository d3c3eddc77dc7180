/*
 * Builds header options from the theme; title and button come after the spread, so they win over
 * the shared light-header settings.
 */
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { NavigationBarLeftButton } from '@/ui/screen/navigationBarButtons';
import { getLightHeaderOptions } from '@/ui/theme/navigationOptions';

export const GuaranteeLandingNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: '',
	headerLeft: ({ tintColor }) => <NavigationBarLeftButton tintColor={tintColor} />,
});
