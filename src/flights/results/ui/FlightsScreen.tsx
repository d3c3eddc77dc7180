import type { RouteProp } from '@react-navigation/native';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { useLocatedPlace } from '../data/searchedPlaces';
import type { FlightResultsRoutes } from '../routes';
import { Flights } from './Flights';

/** The results of the route's search, as soon as it is known where it starts. */
export function FlightsScreen({
	route: { params },
}: {
	route: RouteProp<FlightResultsRoutes, 'Flights'>;
}) {
	const srcSuggestion = useLocatedPlace(params.srcSuggestion);
	return srcSuggestion ? <Flights route={{ ...params, srcSuggestion }} /> : <LoadingScreen />;
}
