import { isMissing, listOf, textOf } from '@/core/backend/sentValues';
import type { AgeCategory } from '@/core/passengers/Passengers';
import {
	type FrequentFlyerNumber,
	type FrequentFlyerProgram,
	type Traveler,
	travelersSorting,
} from './Traveler';

export type SavedTravelers = {
	/** Sorted by name. Absent if the reply doesn't say whether there are any. */
	travelers?: Traveler[];
	/** The available frequent-flyer programmes, in the order of the picker. Not in every reply. */
	ff_map?: FrequentFlyerProgram[];
};

export const readSavedTravelers = (reply: {
	travelers?: unknown;
	ff_map?: unknown;
}): SavedTravelers => ({
	travelers: isMissing(reply.travelers)
		? undefined
		: readTravelers(reply.travelers).filter(isSaved).sort(travelersSorting),
	ff_map: isMissing(reply.ff_map) ? undefined : recordsIn(reply.ff_map).filter(isProgram),
});

/** Without a name there is nothing to choose. */
export const hasName = ({ name_first, name_last }: Traveler) => !!(name_first || name_last);

/** Even without a name, a traveller with an id can be changed and deleted. */
const isSaved = (traveler: Traveler) => !!traveler.hash || hasName(traveler);

/**
 * Reads the travellers in a reply. Unknown fields are missing or null. Airlines' codes may come as
 * numbers: if one got lost here, the next edit would delete its frequent-flyer number.
 */
export const readTravelers = (sent: unknown) => recordsIn(sent).map(readTraveler);

function readTraveler({ ff_numbers, type, ...sent }: Record<string, unknown>): Traveler {
	const texts: Omit<Traveler, 'ff_numbers' | 'type'> = Object.fromEntries(
		Object.entries(sent).flatMap(([name, value]) =>
			(typeof value === 'string' || typeof value === 'number') && !isNoDate(value)
				? [[name, String(value)]]
				: [],
		),
	);
	const numbers = recordsIn(ff_numbers).flatMap(readNumber);
	return {
		...texts,
		...(isAgeCategory(type) && { type }),
		...(numbers.length > 0 && { ff_numbers: numbers }),
	};
}

/** Databases write "0000-00-00" for a missing date. */
const isNoDate = (value: string | number) => /^0000-00-00/.test(String(value));

const isRecord = (value: unknown): value is Record<string, unknown> =>
	typeof value === 'object' && value !== null;

const recordsIn = (value: unknown) => listOf(value).filter(isRecord);

const isAgeCategory = (value: unknown): value is AgeCategory =>
	value === 'adult' || value === 'child' || value === 'infant_lap' || value === 'infant_seat';

function readNumber(sent: Record<string, unknown>): FrequentFlyerNumber[] {
	const [code, number] = [textOf(sent.code), textOf(sent.number)];
	return code && number ? [{ code, number }] : [];
}

const isProgram = (value: object): value is FrequentFlyerProgram =>
	'code' in value &&
	typeof value.code === 'string' &&
	'name' in value &&
	typeof value.name === 'string';
