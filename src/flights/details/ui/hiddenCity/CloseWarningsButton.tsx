/*
 * Renders a header close button that calls the optional `onClose` of the hidden-city warnings and
 * then logs the tap.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { NavigationBarCloseButton } from '@/ui/screen/NavigationBarCloseButton';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import type { FlightDetailsModalRoutes } from '../../routes';

export function CloseWarningsButton({ tintColor }: { tintColor?: string }) {
	const { params } = useRoute<RouteProp<FlightDetailsModalRoutes>>();
	return (
		<NavigationBarCloseButton
			_testID={TestIDGenerator.Shared.homeAirport.navigation.button.close}
			action={() => {
				// Read from the route at the tap; without an `onClose` the tap is just logged.
				params.onClose?.value();
				AnalyticsHelper.addTapButtonEvent('close', 'HiddenCityCheckboxes');
			}}
			tintColor={tintColor}
		/>
	);
}
