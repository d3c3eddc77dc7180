/*
 * Builds the header options of three TikTok screens as functions of the theme, so dark and light
 * mode each get matching headers. Every set spreads shared defaults first and then its own title
 * and buttons, so the later keys win; moving the spread down would let the defaults replace them.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import {
	NavigationBarCloseButton,
	NavigationBarLeftButton,
} from '@/ui/screen/navigationBarButtons';
import { getLightHeaderOptions, getModalNavigationOptions } from '@/ui/theme/navigationOptions';
import { TikTokViewsNavigationHeader } from './TikTokViewsNavigationHeader';

const { flights, profile } = LocalizedStrings;

export const getTikTokLandingNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: flights.booking.confirmation.tiktok.landing.title,
	headerLeft: ({ tintColor }) => <NavigationBarLeftButton tintColor={tintColor} />,
});

export const TikTokViewsTabNavigationOptionsModal: ThemedOptions = ({ theme }) => ({
	...getModalNavigationOptions(theme.dark ? 'dark' : 'light'),
	title: profile.tiktok.title,
	headerLeft: () => <NavigationBarCloseButton />,
	headerRight: () => <TikTokViewsNavigationHeader />,
});

export const getTikTokFallbackNavigationOptionsModal: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: '',
	// Passes on the tint that the header supplies, unlike the modal options above, whose close
	// button gets none.
	headerLeft: ({ tintColor }) => <NavigationBarCloseButton tintColor={tintColor} />,
});
