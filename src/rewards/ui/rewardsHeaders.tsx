/*
 * Defines the headers of the rewards tabs and of their landing page, both on the themed modal
 * defaults. The tabs close at the left because the right side holds the rewards header, while the
 * landing page closes at the right.
 */
import { useWindowDimensions, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';
import { getModalNavigationOptions } from '@/ui/theme/navigationOptions';
import { BADGE_SPACE } from './CreditBadge';
import { RewardsNavigationHeader } from './RewardsNavigationHeader';

const { title } = LocalizedStrings.rewards;

export const RewardsTabNavigationOptionsModal: ThemedOptions = ({ theme }) => ({
	...getModalNavigationOptions(theme.dark ? 'dark' : 'light'),
	title,
	headerTitle: () => <TitleBesideBadge />,
	headerLeft: () => <NavigationBarCloseButton />,
	headerRight: () => <RewardsNavigationHeader />,
});

export const RewardsLandingNavigationOptionsModal: ThemedOptions = ({ theme }) => ({
	...getModalNavigationOptions(theme.dark ? 'dark' : 'light'),
	title,
	// Renders nothing, so that no default back button appears beside the close button.
	headerLeft: () => null,
	headerRight: () => <NavigationBarCloseButton />,
});

/** Browsers let a long title run below the badge. */
function TitleBesideBadge() {
	// Follows the window, so resizing adapts the title. The badge's space is taken off twice, once
	// for each side.
	const { width } = useWindowDimensions();
	return (
		<View style={{ maxWidth: width - 2 * BADGE_SPACE }}>
			<HeaderTitle title={title} />
		</View>
	);
}
