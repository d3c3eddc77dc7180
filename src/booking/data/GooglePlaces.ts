import { Router } from '@/core/backend/Router';
import { buildSettings } from '@/core/constants/buildSettings';
import { Constants } from '@/core/constants/Constants';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { canAskGoogle } from '@/core/maps/canAskGoogle';
import { uuidv4 } from '@/core/text/text';
import type { BillingAddress } from '../model/BillingAddress';

/** A suggested place. */
export type Prediction = {
	place_id: string;
	structured_formatting?: { main_text?: string; secondary_text?: string };
};

type Fields = Record<string, string | undefined>;

/**
 * Google's web service for places. Create one instance per visit of the address search: the service
 * bills all requests with the same token as one search. A new request cancels the previous one.
 */
export class GooglePlaces {
	readonly #token = uuidv4();
	#running = new AbortController();

	async requestAutoCompletions(input: string): Promise<Prediction[]> {
		if (!canAskGoogle) return [];
		const { predictions } = await this.#request<{ predictions: Partial<Prediction>[] }>(
			'autocomplete',
			{ input, language: DeviceProfile.language },
		);
		return (predictions ?? []).flatMap(({ place_id, ...prediction }) =>
			place_id ? { ...prediction, place_id } : [],
		);
	}

	/** Undefined if the place has no address. */
	async requestPlaceDetails(placeid: string): Promise<BillingAddress | undefined> {
		const { result } = await this.#request<{ result: Partial<BillingAddress> }>('details', {
			placeid,
			fields: 'address_component,formatted_address',
		});
		const { formatted_address, address_components } = result ?? {};
		return formatted_address && address_components
			? { ...result, formatted_address, address_components }
			: undefined;
	}

	/** Makes the running request fail with "Aborted". */
	cancelPendingRequests() {
		this.#running.abort();
		this.#running = new AbortController();
	}

	async #request<Reply extends object>(kind: string, fields: Fields): Promise<Partial<Reply>> {
		this.cancelPendingRequests();
		const { signal } = this.#running;
		const address = `${buildSettings.googleMapsOrigin}/maps/api/place/${kind}/json`;
		const query = { ...fields, key: Constants.GOOGLE_MAPS_API_KEY, sessiontoken: this.#token };
		const response = await Router.requestURL(Router.buildUrl(address, query), { signal });
		const reply: { status?: string } & Partial<Reply> = JSON.parse((await response.text()) || '{}');
		if (reply.status !== 'OK' && reply.status !== 'ZERO_RESULTS') {
			throw new Error(reply.status ?? 'No status');
		}
		return reply;
	}
}
