import { useEffect, useState } from 'react';
import { reportError } from '@/core/errors';
import { useSettledText } from '@/ui/forms/SearchField';
import { GooglePlaces, type Prediction } from '../../data/GooglePlaces';
import type { BillingAddress } from '../../model/BillingAddress';

const report = (context: string, error: unknown) => {
	if (!(error instanceof Error && error.message === 'Aborted')) reportError(context, error);
};

/** Suggested places for the typed text, requested at each pause in typing. */
export function usePredictions(text: string) {
	const [places] = useState(() => new GooglePlaces());
	const [answer, setAnswer] = useState<{ text: string; rows: Prediction[] }>();
	const [loadingId, setLoadingId] = useState<string>();
	const term = useSettledText(text);

	useEffect(() => {
		if (term.trim()) {
			places.requestAutoCompletions(term).then(
				(rows) => setAnswer({ text: term, rows }),
				(error) => report('Google Place Autocomplete API', error),
			);
		}
		return () => places.cancelPendingRequests();
	}, [places, term]);

	return {
		/** The last suggestions stay until new ones have loaded, also if that fails. */
		rows: text.trim() ? (answer?.rows ?? []) : [],
		isAnswered: answer?.text === text,
		/** The suggestion whose address is loading. */
		loadingId,
		async requestPlace({ place_id }: Prediction): Promise<BillingAddress | undefined> {
			setLoadingId(place_id);
			const address = await places.requestPlaceDetails(place_id).catch((error) => {
				report('Google Place Details API', error);
				return undefined;
			});
			setLoadingId((id) => (id === place_id ? undefined : id));
			return address;
		},
	};
}
