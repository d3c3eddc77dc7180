import { useEffect, useEffectEvent } from 'react';
import { subscribe } from '@/core/bus/bus';
import { EVENTS_USER_DID_LEAVE } from '@/core/constants/topics';
import { useCloseScreen } from './navigation';

/** For screens that hold what belongs to an account: the next user must neither see nor save it. */
export function useCloseOnSignOut() {
	const close = useEffectEvent(useCloseScreen());
	useEffect(() => subscribe(EVENTS_USER_DID_LEAVE, () => close()).cancel, []);
}
