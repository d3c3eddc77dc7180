import type { FormRecord } from '@/core/backend/encodeData';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import { reportError } from '@/core/errors';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type { FlightSearch } from '@/core/searches/FlightSearch';
import { LocalDataStorage, watchSession } from '@/core/storage/LocalDataStorage';
import { type FlightFilterSet, readFilterSet } from '@/core/trip/FlightFilterSet';
import { type ApiResponse, isErrorResponse } from '../backend/ApiResponse';
import { fieldsOf, flagOf, isMissing, numberOf, textOf } from '../backend/sentValues';
import { Config } from '../config/Config';
import { type FlightSearchAlert, type FlightSearchAlertParams, isAlert } from './FlightSearchAlert';
import { replyOrder } from './replyOrder';

/** An alert in a reply. Its filters are JSON text, and its cities are in `airports`. */
type SentAlert = Pick<
	FlightSearchAlert,
	'id' | 'src' | 'dst' | 'depart_date' | 'return_date' | 'image'
> & {
	filters?: string | null;
	enabled?: unknown;
	passengers?: unknown;
	price?: unknown;
	price_diff?: unknown;
};

type AlertsReply = ApiResponse & {
	/** PHP sends a list with gaps as an object. */
	alerts?: readonly (SentAlert | null)[] | Record<string, SentAlert | null> | null;
	/** City names by airport code. */
	airports?: Record<string, string> | null;
};

const startRequest = replyOrder();

/**
 * Fetches and stores all price alerts. Resolves with the enabled ones, or with all if
 * `includeDisabled` is set. On failure, reports and rejects; the stored alerts stay
 * (`LocalDataStorage.getFavorites`).
 */
export async function fetchFlightSearchAlerts({
	includeDisabled = false,
	query,
	signal,
}: {
	includeDisabled?: boolean;
	query?: FormRecord;
	signal?: AbortSignal;
} = {}): Promise<FlightSearchAlert[]> {
	const isSameSession = watchSession();
	const isNewest = startRequest();
	try {
		const reply = await Router.requestJSON<AlertsReply>(
			'FAVORITES_FETCH',
			{ ignoreEnabled: true, ...query },
			signal,
		);
		// An empty reply is a server failure and doesn't mean that there are no alerts.
		if (!(reply.success ?? reply.alerts)) throw new Error(reply.message);
		const alerts = readAlerts(reply);
		if (!isSameSession()) return includeDisabled ? alerts : alerts.filter(({ enabled }) => enabled);
		if (isNewest()) LocalDataStorage.setFavorites(alerts);
		return LocalDataStorage.getFavorites(includeDisabled);
	} catch (error) {
		reportError('RequestType.FAVORITES_FETCH', error);
		throw error;
	}
}

function readAlerts({ alerts, airports }: AlertsReply): FlightSearchAlert[] {
	const withInfants = Config.getBooleanValue('isInfantsSupportEnabled');
	return Object.values(alerts ?? [])
		.filter(isAlert)
		.map((alert) => {
			// The backend also sends 0 or null while no flight passes the filters.
			const price = numberOf(alert.price) || undefined;
			return {
				...alert,
				enabled: flagOf(alert.enabled) === true,
				filters: readFilters(alert.filters),
				passengers: isMissing(alert.passengers)
					? undefined
					: Passengers.from(fieldsOf(alert.passengers), withInfants),
				price,
				price_diff: (price && numberOf(alert.price_diff)) ?? 0,
				image: textOf(alert.image),
				src_city: textOf(airports?.[alert.src]) ?? null,
				dst_city: textOf(airports?.[alert.dst]) ?? null,
			};
		})
		.sort((a, b) => Date.parse(a.depart_date) - Date.parse(b.depart_date) || a.id - b.id);
}

function readFilters(text: string | null | undefined): FlightFilterSet | null {
	try {
		// The backend sends an empty list for an alert without filters.
		return readFilterSet(JSON.parse(text ?? '')) ?? null;
	} catch {
		return null;
	}
}

// These resolve with whether the backend accepted the change. They don't update the stored alerts:
// call `fetchFlightSearchAlerts` afterwards.

export function addFlightSearchAlert(alert: FlightSearchAlertParams): Promise<boolean> {
	return change('FAVORITES_ADD', alert);
}

/** `fromFlightSearch`: called from the flight results, not from the list of alerts. */
export function enableFlightSearchAlert(id: number, fromFlightSearch: boolean): Promise<boolean> {
	return change('FAVORITES_UPDATE', { id, enabled: true, fromFlightSearch });
}

export function disableFlightSearchAlert(id: number, fromFlightSearch: boolean): Promise<boolean> {
	return change('FAVORITES_UPDATE', { id, enabled: false, fromFlightSearch });
}

export function deleteFlightSearchAlert(id: number): Promise<boolean> {
	return change('FAVORITES_DELETE', { id });
}

async function change(type: RequestType, data: FormRecord): Promise<boolean> {
	try {
		const { success } = await Router.requestJSON(type, data);
		return success === true;
	} catch (error) {
		reportError(`RequestType.${type}`, error);
		return false;
	}
}

/** Tells the backend about a search that the user doesn't track. Never rejects. */
export async function updatePassiveFlightSearchAlert(
	alert: FlightSearchAlertParams,
	isUpdate: boolean,
): Promise<void> {
	const type = isUpdate ? 'PASSIVE_ALERT_UPDATE' : 'PASSIVE_ALERT_ADD';
	try {
		const reply = await Router.requestJSON(type, alert);
		if (isErrorResponse(reply)) throw new Error(reply.message);
	} catch (error) {
		// Reported under one name, whether the alert is added or updated.
		reportError('RequestType.PASSIVE_ALERT_ADD', error);
	}
}

/** A missing `passengers` matches any number. */
export type TrackedSearch = Omit<FlightSearch, 'passengers' | 'fareClass'> &
	Partial<Pick<FlightSearch, 'passengers'>>;

/** The enabled price alert for this search, if any. */
export function getFlightSearchAlert(search: TrackedSearch): FlightSearchAlert | undefined {
	return LocalDataStorage.getFavorites().find(
		(alert) =>
			alert.src === search.srcSuggestion._slug &&
			alert.dst === search.dstSuggestion._slug &&
			alert.depart_date === search.departureDate &&
			(alert.return_date ?? '') === (search.returnDate ?? '') &&
			hasSamePassengers(alert, search.passengers),
	);
}

/** A search for a single traveller matches any alert with its route and dates. */
function hasSamePassengers({ passengers }: FlightSearchAlert, wanted?: PassengerCounts): boolean {
	if (!wanted || Passengers.getTotalPassengersNumber(wanted) === 1) return true;
	return (
		passengers?.adults === wanted.adults &&
		passengers.children === wanted.children &&
		passengers.infantsLap === wanted.infantsLap &&
		passengers.infantsSeat === wanted.infantsSeat
	);
}
