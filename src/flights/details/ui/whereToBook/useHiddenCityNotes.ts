/*
 * Turns the hidden-city warnings into a promise that the caller can await before it leads the
 * traveller on to a booking.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Config } from '@/core/config/Config';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import type { FlightBookHandoff } from '../../model/booking';
import { hiddenCityPlaces } from '../../model/hiddenCity';

/** Opens the warnings over the screen, which closes with them unless the traveller accepts all: then the promise is kept. */
export function useHiddenCityNotes(handoff: FlightBookHandoff) {
	const navigation = useAppNavigation();
	const close = useCloseScreen();
	// The promise never rejects. After a refusal it stays pending, so code behind an `await`
	// doesn't run.
	return () =>
		new Promise<void>((accept) => {
			AnalyticsHelper.addEvent('show_hid_cit_not', 'FlightsBookPartnerLinks');
			navigation.navigate('InnerModal', {
				screen: Config.getBooleanValue('isHiddenCityNotesUIv2Enabled')
					? 'HiddenCityCheckboxesNew'
					: 'HiddenCityCheckboxes',
				params: {
					...hiddenCityPlaces(handoff),
					onComplete: new LiveParam((closeWarnings) => {
						// The warnings close first, so that whatever follows the promise acts on
						// the screen below them.
						closeWarnings();
						accept();
					}),
					onClose: new LiveParam(close),
				},
			});
		});
}
