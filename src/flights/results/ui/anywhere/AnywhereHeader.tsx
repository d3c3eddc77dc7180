import { hasMaps } from '@/core/maps/hasMaps';
import { wildcardFlightSuggestion } from '@/core/places/FlightSuggestion';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { type FlightSearchDraft, isCompleteSearch } from '@/core/searches/FlightSearch';
import { ToggleViewTypeButton } from '@/ui/map/ToggleViewTypeButton';
import { NavigationBarShareButton } from '@/ui/screen/NavigationBarShareButton';
import { FlightsNavigationHeader } from '../header/FlightsNavigationHeader';
import { shareAnywhere } from './shareAnywhere';
import { useAnywhereEditing } from './useAnywhereEditing';

interface Props {
	/** Its origin is absent until it is known where the device is. */
	search: FlightSearchDraft;
	isMap: boolean;
	onToggleView: () => void;
}

const somewhere = mapAirportCodeToSuggestion('…');

export function AnywhereHeader({ search, isMap, onToggleView }: Props) {
	const editing = useAnywhereEditing(search);
	return (
		<FlightsNavigationHeader
			{...search}
			{...editing}
			dstSuggestion={wildcardFlightSuggestion}
			srcSuggestion={search.srcSuggestion ?? somewhere}
		>
			{hasMaps() && <ToggleViewTypeButton isMapShown={isMap} onToggle={onToggleView} />}
			<NavigationBarShareButton
				disabled={!isCompleteSearch(search)}
				onPress={async () => isCompleteSearch(search) && shareAnywhere(search)}
			/>
		</FlightsNavigationHeader>
	);
}
