/*
 * Builds the header of the date picker for the current theme: a light header style in its dark or
 * light form, the calendar's title, and a close button that takes the header's tint.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { NavigationBarCloseButton } from '@/ui/screen/NavigationBarCloseButton';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { getLightHeaderOptions } from '@/ui/theme/headerOptions';

export const DatePickerNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: LocalizedStrings.calendar.headerTitle,
	headerLeft: ({ tintColor }) => (
		<NavigationBarCloseButton
			_testID={TestIDGenerator.DatePicker.navigation.button.close}
			tintColor={tintColor}
		/>
	),
});
