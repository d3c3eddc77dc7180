import { onlineManager } from '@tanstack/react-query';
import { BackendRefusal } from '@/core/backend/ApiResponse';

/** Three more attempts, as long as there is a connection. */
export const retryWhileConnected = (failures: number) => failures < 3 && onlineManager.isOnline();

/** The same for what a traveller waits for, who has had half a minute of silence or a clear no after the first one. */
export const retryUnlessFinal = (failures: number, error: Error) =>
	error.message !== 'Timeout' &&
	!(error instanceof BackendRefusal) &&
	retryWhileConnected(failures);
