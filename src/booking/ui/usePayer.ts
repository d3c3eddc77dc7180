import { usePreventRemoveContext, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { useTopic } from '@/contexts/useTopic';
import { EVENTS_USER_DID_LEAVE } from '@/core/constants/topics';
import { closeScreensOver } from '@/navigation/navigation';

/**
 * Counts the users of a checkout. Used as the key of its content: when a user signs out, the
 * content is reset, so that the next user doesn't see their data. Signing in doesn't change it.
 */
export function usePayer(): number {
	const { key } = useRoute();
	// `useSoleBooking` keeps the screen open during a booking, which still belongs to the old user.
	const isBooking = usePreventRemoveContext().preventedRoutes[key] !== undefined;
	const [pastUsers, setPastUsers] = useState(0);
	const [payer, setPayer] = useState(0);
	if (!isBooking && payer !== pastUsers) setPayer(pastUsers);

	useTopic(EVENTS_USER_DID_LEAVE, ({ reason }) => {
		if (reason === 'expired') return;
		setPastUsers((count) => count + 1);
		if (!isBooking) closeScreensOver(key);
	});
	return payer;
}
