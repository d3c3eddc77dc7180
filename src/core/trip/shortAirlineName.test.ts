/*
 * Compares shortened airline names with the expected ones; "International Airways" consists of
 * removable words alone, so it must come back whole.
 */
import { shortAirlineName } from './flightFacts';

test.each([
	['Delta Air Lines', 'Delta'],
	['American Airlines', 'American'],
	['British Airways', 'British'],
	['Japan Airlines International (JAL)', 'Japan'],
	['LATAM Airlines Group', 'LATAM'],
	['Air France', 'Air France'],
	['International Airways', 'International Airways'],
])('%s reads %s', (name, short) => {
	expect(shortAirlineName(name)).toBe(short);
});
