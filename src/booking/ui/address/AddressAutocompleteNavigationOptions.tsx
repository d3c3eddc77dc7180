/*
 * Builds the header of the address search in the colours of the current theme, with a localized
 * title and a close button on its left.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';
import { getLightHeaderOptions } from '@/ui/theme/navigationOptions';

export const AddressAutocompleteNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: LocalizedStrings.addressAutocomplete.header,
	headerLeft: ({ tintColor }) => <NavigationBarCloseButton tintColor={tintColor} />,
});
