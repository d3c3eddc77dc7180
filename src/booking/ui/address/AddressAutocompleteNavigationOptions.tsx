import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { NavigationBarCloseButton } from '@/ui/screen/NavigationBarCloseButton';
import { getLightHeaderOptions } from '@/ui/theme/headerOptions';

export const AddressAutocompleteNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: LocalizedStrings.addressAutocomplete.header,
	headerLeft: ({ tintColor }) => <NavigationBarCloseButton tintColor={tintColor} />,
});
