import { Router } from '@/core/backend/Router';
import { Config } from '@/core/config/Config';
import type { CarPlace, CarSuggestion } from './CarPlace';
import { requestAutosuggest } from './requestHotelHints';

/** Places where cars are rented out. */
export async function requestCarHints(term: string, signal?: AbortSignal) {
	if (!term) return [];
	const { hints } = await Router.requestJSON<{ hints: CarSuggestion[] | null }>(
		'CAR_SUGGESTIONS',
		{ term },
		signal,
	);
	return hints ?? [];
}

/** Places for whichever site the car search goes to. */
export const requestCarPlaces = (term: string, signal?: AbortSignal): Promise<CarPlace[]> =>
	Config.getBooleanValue('isNewCarsIntegrationEnabled')
		? requestCarHints(term, signal)
		: requestAutosuggest(term, signal);
