import { useTopic } from '@/contexts/useTopic';
import { EVENTS_USER_DID_LEAVE } from '@/core/constants/topics';
import { useCloseScreen } from './navigation';

/** For screens with data of an account, which the next user must neither see nor save. */
export function useCloseOnSignOut() {
	useTopic(EVENTS_USER_DID_LEAVE, useCloseScreen());
}
