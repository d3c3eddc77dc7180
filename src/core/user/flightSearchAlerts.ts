import type { FormRecord } from '@/core/backend/encodeData';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import { reportError } from '@/core/errors';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import type { FlightSearch } from '@/core/searches/FlightSearch';
import { LocalDataStorage, watchSession } from '@/core/storage/LocalDataStorage';
import { type FlightFilterSet, readFilterSet } from '@/core/trip/FlightFilterSet';
import { type ApiResponse, isErrorResponse } from '../backend/ApiResponse';
import { type FlightSearchAlert, type FlightSearchAlertParams, isAlert } from './FlightSearchAlert';

/** An alert as the backend sends it: the filters are JSON text, the cities stand apart. */
type SentAlert = Omit<FlightSearchAlert, 'filters' | 'src_city' | 'dst_city'> & {
	filters?: string | null;
};

type AlertsReply = ApiResponse & {
	alerts?: readonly (SentAlert | null)[];
	/** City names by airport code. */
	airports?: Record<string, string>;
};

/**
 * Reads all price alerts, keeps them on the device and completes with the enabled ones,
 * or with all of them on request. `query` is sent along. A failure is reported and passed on;
 * what the device holds then stays (`LocalDataStorage.getFavorites`).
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
	try {
		const reply = await Router.requestJSON<AlertsReply>(
			'FAVORITES_FETCH',
			{ ignoreEnabled: true, ...query },
			signal,
		);
		// A server that breaks off sends nothing at all, which doesn't mean that there are no alerts.
		if (!(reply.success ?? reply.alerts)) throw new Error(reply.message);
		const alerts = readAlerts(reply);
		if (isSameSession()) LocalDataStorage.setFavorites(alerts);
		return includeDisabled ? alerts : alerts.filter(({ enabled }) => enabled);
	} catch (error) {
		reportError('RequestType.FAVORITES_FETCH', error);
		throw error;
	}
}

function readAlerts({ alerts = [], airports = {} }: AlertsReply): FlightSearchAlert[] {
	return alerts
		.filter(isAlert)
		.map((alert) => ({
			...alert,
			filters: readFilters(alert.filters),
			src_city: airports[alert.src] ?? null,
			dst_city: airports[alert.dst] ?? null,
		}))
		.sort((a, b) => Date.parse(a.depart_date) - Date.parse(b.depart_date) || a.id - b.id);
}

function readFilters(text: string | null | undefined): FlightFilterSet | null {
	try {
		// An alert without filters comes as an empty list.
		return readFilterSet(JSON.parse(text ?? '')) ?? null;
	} catch {
		return null;
	}
}

// Each completes with whether the backend did it. None changes the stored alerts: fetch them afterwards.

export function addFlightSearchAlert(alert: FlightSearchAlertParams): Promise<boolean> {
	return change('FAVORITES_ADD', alert);
}

/** `fromFlightSearch`: from the flight results, not from the list of alerts. */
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
		const reply = await Router.requestJSON(type, data);
		return !isErrorResponse(reply);
	} catch (error) {
		reportError(`RequestType.${type}`, error);
		return false;
	}
}

/** Tells the backend of a search that the user didn't ask to track. Completes in every case. */
export async function updatePassiveFlightSearchAlert(
	alert: FlightSearchAlertParams,
	isUpdate: boolean,
): Promise<void> {
	const type = isUpdate ? 'PASSIVE_ALERT_UPDATE' : 'PASSIVE_ALERT_ADD';
	try {
		const reply = await Router.requestJSON(type, alert);
		if (isErrorResponse(reply)) throw new Error(reply.message);
	} catch (error) {
		// Both kinds are counted as one.
		reportError('RequestType.PASSIVE_ALERT_ADD', error);
	}
}

/** Without passengers it means any. */
export type TrackedSearch = Omit<FlightSearch, 'passengers' | 'fareClass'> &
	Partial<Pick<FlightSearch, 'passengers'>>;

/** The enabled price alert on this search, if there is one. */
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

/** The search of a single traveller is tracked by any alert on its route and dates. */
function hasSamePassengers({ passengers }: FlightSearchAlert, wanted?: PassengerCounts): boolean {
	if (!wanted || Passengers.getTotalPassengersNumber(wanted) === 1) return true;
	return (
		passengers?.adults === wanted.adults &&
		passengers.children === wanted.children &&
		passengers.infantsLap === wanted.infantsLap &&
		passengers.infantsSeat === wanted.infantsSeat
	);
}
