import { usePreventRemoveContext, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { subscribe } from '@/core/bus/bus';
import { EVENTS_USER_DID_LEAVE, type LeaveReason } from '@/core/constants/topics';
import { closeScreensOver } from '@/navigation/navigation';

/**
 * Counts the payers of a checkout, whose content takes this as its key: when a user has left for good it begins
 * anew, and the next one finds nothing of theirs. A visitor who signs in is the same payer.
 */
export function usePayer(): number {
	const { key } = useRoute();
	// `useSoleBooking` keeps the screen open as long as it books, and what it books belongs to that user.
	const isBooking = usePreventRemoveContext().preventedRoutes[key] !== undefined;
	const [departures, setDepartures] = useState(0);
	const [payer, setPayer] = useState(0);
	if (!isBooking && payer !== departures) setPayer(departures);

	const didLeave = useEffectEvent(({ reason }: { reason: LeaveReason }) => {
		if (reason === 'expired') return;
		setDepartures((count) => count + 1);
		if (!isBooking) closeScreensOver(key);
	});
	useEffect(() => subscribe(EVENTS_USER_DID_LEAVE, (departure) => didLeave(departure)).cancel, []);
	return payer;
}
