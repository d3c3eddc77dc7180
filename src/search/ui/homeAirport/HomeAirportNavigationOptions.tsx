/*
 * Builds the header options of the home airport screen: light header colours for the theme, an
 * empty title and a close button that tells the opener of the screen.
 */
import { type RouteProp, type Theme, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { NavigationBarCloseButton } from '@/ui/screen/NavigationBarCloseButton';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { getLightHeaderOptions } from '@/ui/theme/headerOptions';
import { useTheme } from '@/ui/theme/useTheme';
import type { SearchModalRoutes } from '../../routes';

export const HomeAirportNavigationOptions = ({
	theme,
}: {
	theme: Theme;
}): NativeStackNavigationOptions => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: '',
	// Rendered as a component and not called as a function, because `CloseButton` uses hooks and
	// needs a render of its own for them.
	headerLeft: () => <CloseButton />,
});

function CloseButton() {
	const { params } = useRoute<RouteProp<SearchModalRoutes, 'HomeAirport'>>();
	return (
		<NavigationBarCloseButton
			_testID={TestIDGenerator.Shared.homeAirport.navigation.button.close}
			action={() => {
				// Both the params and `onClose` may be absent, and then only the tap is reported.
				// The callback runs before the report.
				params?.onClose?.value();
				AnalyticsHelper.addTapButtonEvent('close', 'HomeAirport');
			}}
			tintColor={useTheme() === 'dark' ? Colors.white : Colors.black}
		/>
	);
}
