/*
 * Sets up the header of the checkbox screen: light options matched to the theme, then its own
 * title and close button, which win over them.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { getLightHeaderOptions } from '@/ui/theme/headerOptions';
import { CloseWarningsButton } from '../CloseWarningsButton';

export const HiddenCityCheckboxesNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: LocalizedStrings.flights.booking.hiddenCityCheckboxes.title,
	headerLeft: CloseWarningsButton,
});
