import { createStore } from 'zustand/vanilla';
import { Router } from '@/core/backend/Router';
import { textOf } from '@/core/backend/sentValues';
import { reportError } from '@/core/errors';
import type { PositionRequest } from '@/platform/contracts/Position';
import { type GeoPosition, getCurrentPosition, Options } from './Geolocation';
import { type AirportInfo, LocationSource, type LocationValue } from './LocationValue';

/** The airport nearest to a position or, without one, to the device's IP address. */
async function fetchAirport(position?: GeoPosition): Promise<AirportInfo> {
	const reply = await Router.requestJSON<AirportInfo>(
		'GENERAL_LOCATION',
		position && { ...position, enableHighAccuracy: position.enableHighAccuracy || undefined },
	);
	const src = textOf(reply.src);
	if (reply.success === false || !src) {
		throw new Error(`[Flights] Invalid response: ${JSON.stringify(reply)}`);
	}
	return {
		...reply,
		src,
		// Any of these may be null.
		name: textOf(reply.name) ?? src,
		city: textOf(reply.city) ?? '',
		state: textOf(reply.state),
		country: textOf(reply.country) ?? '',
		nearest: true,
		...(position && { latitude: position.lat, longitude: position.lng }),
	};
}

/** How long a position is used before it is determined again, in milliseconds. */
const freshFor = 60_000;

/**
 * How long to wait for the accurate position before asking for a rough one as well, in
 * milliseconds.
 */
const patience = 3_000;

const store = createStore<{ value?: LocationValue }>(() => ({}));

let lastUpdate = 0;

/** The value before the last refresh. The device may have travelled since. */
let outdated: LocationValue | undefined;

/** Updates the nearest airport. Resolves when the result for the IP address has arrived. */
async function refreshIfNeeded(): Promise<void> {
	const { value } = store.getState();
	const isFresh =
		value && value.source !== LocationSource.IP && Date.now() - lastUpdate <= freshFor;
	if (!isFresh) await refresh();
}

async function refresh(): Promise<void> {
	outdated = store.getState().value;
	const roughFix = setTimeout(() => {
		findByPosition(Options.fast, LocationSource.GEO_FAST).catch((error) =>
			reportError('Geolocation.getCurrentPositionPromise', error),
		);
	}, patience);
	findByPosition(Options.accurate, LocationSource.GEO_ACCURATE)
		// The user may have denied access to the location; the IP address has to do then.
		.catch(() => {})
		.finally(() => clearTimeout(roughFix));
	offer({ airport: await fetchAirport(), source: LocationSource.IP });
}

async function findByPosition(request: PositionRequest, source: LocationSource): Promise<void> {
	offer({ airport: await fetchAirport(await getCurrentPosition(request)), source });
}

/** Keeps the value unless a more accurate one is known. Any position replaces an outdated one. */
function offer(value: LocationValue): void {
	lastUpdate = Date.now();
	const known = store.getState().value;
	const isNewPosition = value.source !== LocationSource.IP && known === outdated;
	if (!known || isNewPosition || value.source >= known.source) store.setState({ value });
}

/** The nearest airport, by the most accurate method that has worked lately. */
export const LocationObserver = {
	refreshIfNeeded,
	getCurrentValue: () => store.getState().value,
	/** Returns the function that ends the subscription. */
	subscribe: (listener: () => void) => store.subscribe(listener),
};
