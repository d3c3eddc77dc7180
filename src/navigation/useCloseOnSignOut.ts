import { useEffect, useEffectEvent, useRef } from 'react';
import { useUserAuth } from '@/contexts/session';
import { useCloseScreen } from './navigation';

/** For screens that hold what belongs to an account: whoever signs in next must neither see nor save it. */
export function useCloseOnSignOut() {
	const { isLoggedIn } = useUserAuth();
	const wasLoggedIn = useRef(false);
	const close = useEffectEvent(useCloseScreen());
	useEffect(() => {
		if (wasLoggedIn.current && !isLoggedIn) close();
		wasLoggedIn.current = isLoggedIn;
	}, [isLoggedIn]);
}
