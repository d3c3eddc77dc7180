import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';
import { getModalNavigationOptions } from '@/ui/theme/navigationOptions';
import { RewardsNavigationHeader } from './RewardsNavigationHeader';

const { title } = LocalizedStrings.rewards;

export const RewardsTabNavigationOptionsModal: ThemedOptions = ({ theme }) => ({
	...getModalNavigationOptions(theme.dark ? 'dark' : 'light'),
	title,
	headerTitle: () => <HeaderTitle title={title} />,
	headerLeft: () => <NavigationBarCloseButton />,
	headerRight: () => <RewardsNavigationHeader />,
});

export const RewardsLandingNavigationOptionsModal: ThemedOptions = ({ theme }) => ({
	...getModalNavigationOptions(theme.dark ? 'dark' : 'light'),
	title,
	headerLeft: () => null,
	headerRight: () => <NavigationBarCloseButton />,
});
