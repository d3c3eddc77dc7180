import { useEffect, useEffectEvent } from 'react';
import { subscribe } from '@/core/bus/bus';
import { EVENTS_USER_DID_LEAVE } from '@/core/constants/topics';
import { useCloseScreen } from './navigation';

/** For screens with data of an account, which the next user must neither see nor save. */
export function useCloseOnSignOut() {
	const close = useEffectEvent(useCloseScreen());
	useEffect(() => subscribe(EVENTS_USER_DID_LEAVE, () => close()).cancel, []);
}
