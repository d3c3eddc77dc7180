/*
 * Builds the headers of the two warning modals from the screen's theme, with a close button on the
 * left. The second set of options calls the first and replaces the title, so a change to the first
 * reaches both.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { getLightHeaderOptions } from '@/ui/theme/navigationOptions';
import type { FlightDetailsModalRoutes } from '../../routes';

export const HiddenCityCheckboxesNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: LocalizedStrings.flights.booking.hiddenCityCheckboxes.title,
	// `useRoute` is a hook, so it has to run inside a rendered component and not in this options
	// function.
	headerLeft: ({ tintColor }) => <CloseWarningsButton tintColor={tintColor} />,
});

/** No title, because the screen shows it below the header. */
export const HiddenCityCheckboxesNewNavigationOptions: ThemedOptions = (screen) => ({
	...HiddenCityCheckboxesNavigationOptions(screen),
	title: '',
});

function CloseWarningsButton({ tintColor }: { tintColor?: string }) {
	const { params } = useRoute<RouteProp<FlightDetailsModalRoutes>>();
	return (
		<NavigationBarCloseButton
			_testID={TestIDGenerator.Shared.homeAirport.navigation.button.close}
			action={() => {
				// Runs while the warnings are still the current screen; the test checks that
				// order.
				params.onClose?.value();
				AnalyticsHelper.addTapButtonEvent('close', 'HiddenCityCheckboxes');
			}}
			tintColor={tintColor}
		/>
	);
}
