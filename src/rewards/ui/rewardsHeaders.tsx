import { View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';
import { getModalNavigationOptions } from '@/ui/theme/navigationOptions';
import { RewardsNavigationHeader } from './RewardsNavigationHeader';

const { title } = LocalizedStrings.rewards;

/** Browsers centre the title without a look at what stands beside it. */
const besideBadge = { paddingHorizontal: 60 };

export const RewardsTabNavigationOptionsModal: ThemedOptions = ({ theme }) => ({
	...getModalNavigationOptions(theme.dark ? 'dark' : 'light'),
	title,
	headerTitle: () => (
		<View style={besideBadge}>
			<HeaderTitle title={title} />
		</View>
	),
	headerLeft: () => <NavigationBarCloseButton />,
	headerRight: () => <RewardsNavigationHeader />,
});

export const RewardsLandingNavigationOptionsModal: ThemedOptions = ({ theme }) => ({
	...getModalNavigationOptions(theme.dark ? 'dark' : 'light'),
	title,
	headerLeft: () => null,
	headerRight: () => <NavigationBarCloseButton />,
});
