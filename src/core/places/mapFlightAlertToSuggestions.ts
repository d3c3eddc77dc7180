import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { mapAirportCodeToSuggestion } from './mapAirportCodeToSuggestion';

type Ends = Pick<FlightSearchAlert, 'src' | 'dst' | 'src_city' | 'dst_city'>;

/** Where a tracked search leaves from and goes to. */
export const mapFlightAlertToSuggestions = ({ src, dst, src_city, dst_city }: Ends) => ({
	src: mapAirportCodeToSuggestion(src, src_city ?? ''),
	dst: mapAirportCodeToSuggestion(dst, dst_city ?? ''),
});
