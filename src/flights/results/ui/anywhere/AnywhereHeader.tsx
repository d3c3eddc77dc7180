import { avoidGMS } from '@/core/device/avoidGMS';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import { wildcardFlightSuggestion } from '@/core/places/FlightSuggestion';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { ToggleViewTypeButton } from '@/ui/map/ToggleViewTypeButton';
import { NavigationBarShareButton } from '@/ui/screen/NavigationBarShareButton';
import type { AnywhereJourney } from '../../model/anywhere/AnywhereSearch';
import { FlightsNavigationHeader } from '../header/FlightsNavigationHeader';
import { shareAnywhere } from './shareAnywhere';
import { useAnywhereEditing } from './useAnywhereEditing';

interface Props {
	journey: AnywhereJourney;
	/** Absent until it is known where the device is. */
	source: FlightSuggestion | undefined;
	isMap: boolean;
	onToggleView: () => void;
}

const somewhere = mapAirportCodeToSuggestion('…');

export function AnywhereHeader({ journey, source, isMap, onToggleView }: Props) {
	const editing = useAnywhereEditing(journey, source);
	return (
		<FlightsNavigationHeader
			{...journey}
			{...editing}
			dstSuggestion={wildcardFlightSuggestion}
			srcSuggestion={source ?? somewhere}
		>
			{!avoidGMS() && <ToggleViewTypeButton isMapShown={isMap} onToggle={onToggleView} />}
			<NavigationBarShareButton
				disabled={!source}
				onPress={async () => source && shareAnywhere(journey, source)}
			/>
		</FlightsNavigationHeader>
	);
}
