import { LocalDataStorage } from './LocalDataStorage';

/** Tells later whether the session is still the same: a reply to an earlier one must change nothing. */
export function watchSession(): () => boolean {
	const id = LocalDataStorage.getSessionID();
	return () => LocalDataStorage.getSessionID() === id;
}
