import type { AirportInfo } from '@/core/location/LocationValue';
import type { FlightSuggestion } from '@/core/places/FlightSuggestion';
import { isSuggestionAnAirport, wildcardFlightSuggestion } from '@/core/places/FlightSuggestion';
import { convertMetaTypeToSuggestion } from '../convertMetaTypeToSuggestion';
import type { SuggestionDirection } from '../LocationSuggestionsParams';
import { mapAirportToHotelCity } from './hotelCity';
import {
	mapAirportToFlightSuggestion,
	mapAirportToHotelSuggestion,
	mapFlightHintToSuggestion,
	type PlaceRow,
	wildcardSuggestion,
} from './placeRows';

type Facts = {
	direction: SuggestionDirection;
	/** What was typed, and what the backend answered to it. */
	term: string;
	hints: readonly PlaceRow[];
	/** Where the user is. */
	airport?: AirportInfo;
	homeAirport?: FlightSuggestion | null;
	hideWildcard?: boolean;
	hideCurrentLocation?: boolean;
	slugToIgnore?: string;
};

/** The rows of the place picker: what answers the typed text, or what most people want before they type. */
export function placeList(facts: Facts): PlaceRow[] {
	const { direction, term, hints, airport, slugToIgnore } = facts;
	if (term && direction === 'homeAirport') return hints.filter(isAirport);
	const rows = [...anywhere(facts), ...(term ? hints : nearest(facts))];
	return withHome(rows, facts)
		.filter(({ key }) => key !== slugToIgnore)
		.map((row) => (airport && isAt(row, airport) ? { ...row, geo: true } : row));
}

function anywhere({ direction, term, hideWildcard }: Facts): PlaceRow[] {
	if (direction !== 'destination' || hideWildcard) return [];
	const typed = term.toUpperCase();
	const isMeant = !term || typed.includes(wildcardFlightSuggestion.code) || typed.includes('ANY');
	return isMeant ? [wildcardSuggestion] : [];
}

function nearest({ direction, airport, hideCurrentLocation }: Facts): PlaceRow[] {
	if (!airport || hideCurrentLocation) return [];
	if (direction === 'hotel') {
		return mapAirportToHotelCity(airport)?._geoloc ? [mapAirportToHotelSuggestion(airport)] : [];
	}
	const isOffered = direction === 'source' || direction === 'homeAirport';
	return isOffered ? [mapAirportToFlightSuggestion(airport)] : [];
}

/** Marks the home airport, and offers it before anything is typed. */
function withHome(rows: PlaceRow[], { direction, term, homeAirport }: Facts): PlaceRow[] {
	if (!homeAirport || (direction !== 'source' && direction !== 'destination')) return rows;
	const isListed = rows.some(({ key }) => key === homeAirport.code);
	const all = isListed || term ? rows : [mapFlightHintToSuggestion(homeAirport), ...rows];
	return all.map((row) => (row.key === homeAirport.code ? { ...row, customIcon: 'home' } : row));
}

function isAirport(row: PlaceRow) {
	const place = convertMetaTypeToSuggestion(row);
	return place !== null && isSuggestionAnAirport(place);
}

const isAt = ({ meta }: PlaceRow, airport: AirportInfo) =>
	'code' in meta && meta.code === airport.src;
