/*
 * Collects the hub codes of all airlines once, without duplicates, and looks up their airports on
 * each call.
 */
import { airlines } from '../data/airlines';
import { airportsByCode } from '../data/airports';

const hubCodes = [...new Set(Object.values(airlines).flatMap(({ hubs }) => hubs))];

/** The airports where people change planes. */
export async function hubs() {
	const byCode = await airportsByCode();
	return hubCodes.flatMap((code) => byCode.get(code) ?? []);
}
