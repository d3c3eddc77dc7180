import { createStore } from 'zustand/vanilla';
import { Router } from '@/core/backend/Router';
import { reportError } from '@/core/errors';
import type { PositionRequest } from '@/platform/contracts/Position';
import { type GeoPosition, getCurrentPosition, Options } from './Geolocation';
import { type AirportInfo, LocationSource, type LocationValue } from './LocationValue';

/** The airport nearest to a position or, without one, to the device's network address. */
export async function fetchAirport(position?: GeoPosition): Promise<AirportInfo> {
	const reply = await Router.requestJSON<AirportInfo>(
		'GENERAL_LOCATION',
		position && { ...position, enableHighAccuracy: position.enableHighAccuracy || undefined },
	);
	const { success, src } = reply;
	if (success === false || !src) {
		throw new Error(`[Flights] Invalid response: ${JSON.stringify(reply)}`);
	}
	return {
		name: src,
		city: '',
		country: '',
		...reply,
		src,
		nearest: true,
		...(position && { latitude: position.lat, longitude: position.lng }),
	};
}

/** Milliseconds after which a position may have changed. */
const freshFor = 60_000;

/** How long the accurate position may take before a rough one is wanted too, in milliseconds. */
const patience = 3_000;

const store = createStore<{ value?: LocationValue }>(() => ({}));

let lastUpdate = 0;

/** Looks for the nearest airport again; completes when the answer by network address is there. */
async function refreshIfNeeded(): Promise<void> {
	const { value } = store.getState();
	const isFresh =
		value && value.source !== LocationSource.IP && Date.now() - lastUpdate <= freshFor;
	if (!isFresh) await refresh();
}

async function refresh(): Promise<void> {
	const roughFix = setTimeout(() => {
		findByPosition(Options.fast, LocationSource.GEO_FAST).catch((error) =>
			reportError('Geolocation.getCurrentPosition', error),
		);
	}, patience);
	findByPosition(Options.accurate, LocationSource.GEO_ACCURATE)
		// The user may not want to be found; the network address has to do then.
		.catch(() => {})
		.finally(() => clearTimeout(roughFix));
	offer({ airport: await fetchAirport(), source: LocationSource.IP });
}

async function findByPosition(request: PositionRequest, source: LocationSource): Promise<void> {
	offer({ airport: await fetchAirport(await getCurrentPosition(request)), source });
}

/** A rougher answer never replaces a better one, but shows that the place was looked for. */
function offer(value: LocationValue): void {
	lastUpdate = Date.now();
	const known = store.getState().value;
	if (!known || value.source >= known.source) store.setState({ value });
}

/** Knows the nearest airport, as well as it could be found so far. */
export const LocationObserver = {
	refreshIfNeeded,
	getCurrentValue: () => store.getState().value,
	/** Returns the function that ends the subscription. */
	subscribe: (listener: () => void) => store.subscribe(listener),
};
