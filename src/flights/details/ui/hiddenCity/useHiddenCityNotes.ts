import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Config } from '@/core/config/Config';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import type { HiddenCityPlaces } from '../../model/hiddenCity';

/**
 * Opens the warnings. Resolves once all are accepted; otherwise this screen closes too. Analytics
 * use the name of the `screen`.
 */
export function useHiddenCityNotes(screen: string) {
	const navigation = useAppNavigation();
	const close = useCloseScreen();
	return (places: HiddenCityPlaces) =>
		new Promise<void>((accept) => {
			AnalyticsHelper.addEvent('show_hid_cit_not', screen);
			navigation.navigate('InnerModal', {
				screen: Config.getBooleanValue('isHiddenCityNotesUIv2Enabled')
					? 'HiddenCityCheckboxesNew'
					: 'HiddenCityCheckboxes',
				params: {
					...places,
					onComplete: new LiveParam((closeWarnings) => {
						closeWarnings();
						accept();
					}),
					onClose: new LiveParam(close),
				},
			});
		});
}
