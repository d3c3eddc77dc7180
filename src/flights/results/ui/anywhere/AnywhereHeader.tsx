import { avoidGMS } from '@/core/device/avoidGMS';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import { mapAirportCodeToSuggestion } from '@/core/places/mapAirportCodeToSuggestion';
import { wildcardFlightSuggestion } from '@/core/places/wildcardFlightSuggestion';
import { ToggleViewTypeButton } from '@/ui/map/ToggleViewTypeButton';
import { NavigationBarShareButton } from '@/ui/screen/NavigationBarShareButton';
import type { AnywhereSearch } from '../../model/anywhere/AnywhereSearch';
import { FlightsNavigationHeader } from '../header/FlightsNavigationHeader';
import { shareAnywhere } from './shareAnywhere';
import { useAnywhereEditing } from './useAnywhereEditing';

interface Props {
	/** Both absent until it is known where the device is. */
	search: AnywhereSearch | undefined;
	source: FlightSuggestion | undefined;
	isMap: boolean;
	onToggleView: () => void;
}

const somewhere = mapAirportCodeToSuggestion('…');

export function AnywhereHeader({ search, source, isMap, onToggleView }: Props) {
	const editing = useAnywhereEditing(search, source);
	return (
		<FlightsNavigationHeader
			{...search}
			{...editing}
			dstSuggestion={wildcardFlightSuggestion}
			srcSuggestion={source ?? somewhere}
		>
			{!avoidGMS() && <ToggleViewTypeButton isMapShown={isMap} onToggle={onToggleView} />}
			<NavigationBarShareButton
				disabled={!search}
				onPress={() => search && source && shareAnywhere(search, source)}
			/>
		</FlightsNavigationHeader>
	);
}
