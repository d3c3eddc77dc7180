/*
 * Turns an error into a short note for the map, and offers a retry only when the reason derived
 * from that error allows it.
 */
import { emptyReason } from '@/flights/results/model/anywhere/Destination';
import { MapNote } from '@/ui/map/MapNote';
import { emptyScreenContent } from '@/ui/screen/NoResultsScreen';

interface Props {
	error: Error;
	retry: () => void;
}

/** Says why the map has no new pins. */
export function MapMessage({ error, retry }: Props) {
	const reason = emptyReason(error);
	const { message } = emptyScreenContent(reason, error);
	return <MapNote onRetry={reason.canRetry ? retry : undefined} text={message} />;
}
