import { Config } from '@/core/config/Config';
import { FareClassDefaultForSearch } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import type { FlightSearch } from './FlightSearch';

/** Price alerts watch the economy fare of one traveller. */
export const canBeTracked = ({ passengers, fareClass = FareClassDefaultForSearch }: FlightSearch) =>
	Passengers.getTotalPassengersNumber(passengers) === 1 &&
	(fareClass === FareClassDefaultForSearch ||
		!Config.getBooleanValue('isFareClassSelectionEnabled'));
