import type { Theme } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { NavigationBarCloseButton } from '@/ui/screen/NavigationBarCloseButton';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { getLightHeaderOptions } from '@/ui/theme/headerOptions';

export const DatePickerNavigationOptions = ({
	theme,
}: {
	theme: Theme;
}): NativeStackNavigationOptions => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: LocalizedStrings.calendar.headerTitle,
	headerLeft: ({ tintColor }) => (
		<NavigationBarCloseButton
			_testID={TestIDGenerator.DatePicker.navigation.button.close}
			tintColor={tintColor}
		/>
	),
});
