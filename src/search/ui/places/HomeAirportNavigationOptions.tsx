/*
 * Builds the themed header of the HomeAirport screen, with a blank title and a close button on the
 * left. The button looks up the route it is drawn in, because the callback that hears about the
 * closing travels there as a parameter.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { isScreenOpen } from '@/navigation/navigation';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { getLightHeaderOptions } from '@/ui/theme/navigationOptions';
import { useTheme } from '@/ui/theme/theme';
import type { SearchModalRoutes } from '../../routes';

export const HomeAirportNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: '',
	headerLeft: () => <CloseButton />,
});

function CloseButton() {
	// The key belongs to this one opening of the screen, so the check below isn't fooled by
	// another route with the same name.
	const { key, params } = useRoute<RouteProp<SearchModalRoutes, 'HomeAirport'>>();
	return (
		<NavigationBarCloseButton
			_testID={TestIDGenerator.Shared.homeAirport.navigation.button.close}
			action={() => {
				// The button still receives taps while the screen slides out.
				if (!isScreenOpen(key)) return;
				// Both the parameters and the callback may be absent; the tap is still recorded
				// then.
				params?.onClose?.value();
				AnalyticsHelper.addTapButtonEvent('close', 'HomeAirport');
			}}
			tintColor={useTheme() === 'dark' ? Colors.white : Colors.black}
		/>
	);
}
