import { handleError } from '@/core/analytics/handleError';
import type { ApiResponse } from '@/core/backend/ApiResponse';
import type { FormRecord } from '@/core/backend/encodeData';
import { Router } from '@/core/backend/Router';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { watchSession } from '@/core/storage/watchSession';
import type { FlightFilterSet } from '@/core/trip/FlightFilterSet';
import { readFilterSet } from '@/core/trip/readFilterSet';
import type { FlightSearchAlert } from './FlightSearchAlert';

/** An alert as the backend sends it: the filters are JSON text, the cities stand apart. */
type SentAlert = Omit<FlightSearchAlert, 'filters' | 'src_city' | 'dst_city'> & {
	filters?: string | null;
};

type AlertsReply = ApiResponse & {
	alerts?: SentAlert[];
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
		handleError('RequestType.FAVORITES_FETCH', error);
		throw error;
	}
}

function readAlerts({ alerts = [], airports = {} }: AlertsReply): FlightSearchAlert[] {
	return alerts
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
