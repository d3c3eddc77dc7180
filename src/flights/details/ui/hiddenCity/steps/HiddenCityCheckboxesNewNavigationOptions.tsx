import type { Theme } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { getLightHeaderOptions } from '@/ui/theme/headerOptions';
import { CloseWarningsButton } from '../CloseWarningsButton';

/** The screen has its title below the bar. */
export const HiddenCityCheckboxesNewNavigationOptions = ({
	theme,
}: {
	theme: Theme;
}): NativeStackNavigationOptions => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: '',
	headerLeft: CloseWarningsButton,
});
