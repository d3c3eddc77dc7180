/*
 * Spreads the route params into FlightDetails, so their type must match its props.
 */
import type { RouteProp } from '@react-navigation/native';
import type { FlightDetailsRoutes } from '../../routes';
import { FlightDetails } from './FlightDetails';

export const FlightDetailsScreen = ({
	route,
}: {
	route: RouteProp<FlightDetailsRoutes, 'FlightDetails'>;
}) => <FlightDetails {...route.params} />;
