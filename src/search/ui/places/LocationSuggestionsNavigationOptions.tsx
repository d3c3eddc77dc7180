import type { ThemedOptions } from '@/navigation/ScreenTable';
import { NavigationBarCloseButton } from '@/ui/screen/NavigationBarCloseButton';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { getLightHeaderOptions } from '@/ui/theme/headerOptions';

/** The title says which place is asked for: the screen puts it in. */
export const LocationSuggestionsNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: '',
	headerLeft: ({ tintColor }) => (
		<NavigationBarCloseButton
			_testID={TestIDGenerator.Suggestions.navigation.closeButton}
			tintColor={tintColor}
		/>
	),
});
