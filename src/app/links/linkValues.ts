import { Config } from '@/core/config/Config';
import { Constants } from '@/core/constants/Constants';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { dayjs } from '@/core/dates/dayjs';
import { Passengers } from '@/core/passengers/Passengers';
import { mapAirportCodeToSuggestion } from '@/core/places/makeFlightSuggestion';
import { currentStart, laterEnd } from '@/core/searches/pastDates';
import { type FlightFilterSet, readFilterSet } from '@/core/trip/FlightFilterSet';
import { withinLimits } from '@/ui/travelers/travelerCounts';

const viewTypes = new Map<string, SuggestionsViewType>([
	['hotels', SuggestionsViewType.HOTELS],
	['flights', SuggestionsViewType.FLIGHTS],
	['cars', SuggestionsViewType.CARS],
]);

export const getViewTypeFromURL = (text: string) => viewTypes.get(text.toLowerCase());

/** Place codes become part of requests and picture URLs, so check them. */
export function placeCode(text: string): string {
	if (!/^[\w-]+$/.test(text)) throw new Error('Invalid place');
	return text;
}

export const place = (text: string) => mapAirportCodeToSuggestion(placeCode(text));

export function wholeNumber(text: string): number {
	const number = Number.parseInt(text, 10);
	if (!Number.isSafeInteger(number)) throw new Error(`Invalid number: ${text}`);
	return number;
}

/** The number of guests or rooms; undefined if invalid, so that the screen uses its default. */
export function count(text: string | null): number | undefined {
	const number = Number.parseInt(text ?? '', 10);
	return number > 0 && number < 100 ? number : undefined;
}

export const getNameFromCarURL = (slug: string) =>
	slug.replaceAll('-', ' ').replace(/(^|\s)\S/g, (first) => first.toUpperCase());

/** "new-york-hotels" reads "New York", also with a full stop or other text right behind it. */
export const getNameFromHotelURL = (slug: string) =>
	getNameFromCarURL(slug.replace(/-hotels([^\w-].*)?/, ''));

/** The value is encoded twice: as part of the query, and before that by itself. */
export function getFiltersFromURL(text: string | null): FlightFilterSet | null {
	try {
		return readFilterSet(JSON.parse(decodeURIComponent(text ?? ''))) ?? null;
	} catch {
		return null;
	}
}

/** The text if it is one of the known words. */
export const oneOf = <Word extends string>(words: readonly Word[], text: string | null) =>
	words.find((word) => word === text);

/** Limited to the numbers that the search form allows. */
export function passengers(query: URLSearchParams): Passengers {
	const names = ['adults', 'children', 'infants_lap', 'infants_seat'];
	const counts = Object.fromEntries(names.map((name) => [name, count(query.get(name))]));
	return withinLimits(Passengers.from(counts, Config.getBooleanValue('isInfantsSupportEnabled')));
}

/** Throws for dates that don't exist, so that the link opens nothing. */
function getFormattedDate(text: string): string {
	if (!dayjs(text, Constants.DATE_FORMAT_API, true).isValid()) {
		throw new Error(`Invalid date: ${text}`);
	}
	return text;
}

const isDay = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text);

/** Links may be old: a start date in the past becomes today. */
export const fixedStart = (day: string) => getFormattedDate(isDay(day) ? currentStart(day) : day);

/**
 * An end date that is in the past, or not after the moved start, becomes the start plus the default
 * length.
 */
export const fixedEnd = (day: string, start: string, lengthInDays: number) =>
	getFormattedDate(isDay(day) ? laterEnd(day, start, lengthInDays) : day);
