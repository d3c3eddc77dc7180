/*
 * Shows the airport picker and saves the picked airport at once, with no separate confirm step.
 * While the request runs, a loading screen takes the place of the list. The state of the keyboard
 * decides whether the header is folded and whether the current location is offered.
 */
import type { RouteProp } from '@react-navigation/native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { isScreenOpen, useCloseScreen } from '@/navigation/navigation';
import { useKeyboardFrame } from '@/ui/keyboard/useKeyboardFrame';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { useTheme } from '@/ui/theme/theme';
import type { SearchModalRoutes } from '../../routes';
import { LocationSuggestions } from '../places/LocationSuggestions';
import { HomeAirportHeader } from './HomeAirportHeader';
import { useSaveHomeAirport } from './useSaveHomeAirport';

/** Asks for the airport that the user mostly leaves from. */
export function HomeAirport({
	route: { key, params },
}: {
	route: RouteProp<SearchModalRoutes, 'HomeAirport'>;
}) {
	const { marine, white } = useTheme() === 'dark' ? DarkColors : Colors;
	const isTyping = useKeyboardFrame() !== undefined;
	const close = useCloseScreen();
	const { isSaving, save } = useSaveHomeAirport(() => {
		// The user may have left while the save was running. The screen is then neither closed
		// again nor is `onClose` called, and the returned `false` keeps `useSaveHomeAirport` from
		// showing an error.
		const wasOpen = isScreenOpen(key);
		if (wasOpen) {
			close();
			params?.onClose?.value();
		}
		return wasOpen;
	});
	if (isSaving) {
		return (
			<LoadingScreen
				alignContent="top"
				style={{ backgroundColor: white, paddingTop: 48 }}
				title={LocalizedStrings.homeAirport.saving}
				titleStyle={{ color: marine }}
			/>
		);
	}
	return (
		<LocationSuggestions
			direction="homeAirport"
			header={<HomeAirportHeader isFolded={isTyping} />}
			hideCurrentLocation={!isTyping}
			onPress={save}
			skipAutoFocus
		/>
	);
}
