/*
 * Maps a picked search to the flight, hotel or car hook that can carry it out, choosing by its
 * `type` and passing on its `meta`.
 */
import type { SearchForms } from '../../data/form/SearchForms';
import type { PickedSearch } from '../../model/SuggestionProps';
import { useCarSearch } from '../cars/useCarSearch';
import { useFlightSearch } from '../flights/useFlightSearch';
import { useHotelSearch } from '../hotels/useHotelSearch';

/** What a tap on a search below the form does. */
export function useSearchAgain(forms: SearchForms) {
	// All three hooks run on each render, before anything is picked, since React needs the same
	// hooks in the same order.
	const flights = useFlightSearch(forms);
	const hotels = useHotelSearch(forms);
	const cars = useCarSearch(forms);
	return ({ type, meta }: PickedSearch) => {
		switch (type) {
			case 'flight':
				return flights.repeat(meta);
			case 'favorite':
				return flights.openTracked(meta);
			case 'hotel':
				return hotels.repeat(meta);
			case 'nearest':
				return hotels.searchForTonight(meta);
			case 'car':
				return cars.repeat(meta);
		}
	};
}
