/*
 * Builds the header options of the two modals, both with a localized title and a close button on
 * the left.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { getLightHeaderOptions } from '@/ui/theme/navigationOptions';

const { About, Feedback } = TestIDGenerator.Account;

/**
 * A function of the theme, so the header follows a switch between light and dark.
 */
export const AboutNavigationOptionsModal: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: LocalizedStrings.about.title,
	// The header passes in its tint, which keeps the button in the colour of the title bar.
	headerLeft: ({ tintColor }) => (
		<NavigationBarCloseButton _testID={About.navigation.button.close} tintColor={tintColor} />
	),
});

/**
 * Needs no theme and leaves the button its default tint.
 */
export const FeedbackNavigationOptionsModal: ThemedOptions = () => ({
	title: LocalizedStrings.feedback.title,
	headerLeft: () => <NavigationBarCloseButton _testID={Feedback.navigation.button.close} />,
});
