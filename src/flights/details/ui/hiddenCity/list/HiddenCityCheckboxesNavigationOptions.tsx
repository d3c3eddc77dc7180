import type { Theme } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { getLightHeaderOptions } from '@/ui/theme/headerOptions';
import { CloseWarningsButton } from '../CloseWarningsButton';

export const HiddenCityCheckboxesNavigationOptions = ({
	theme,
}: {
	theme: Theme;
}): NativeStackNavigationOptions => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: LocalizedStrings.flights.booking.hiddenCityCheckboxes.title,
	headerLeft: CloseWarningsButton,
});
