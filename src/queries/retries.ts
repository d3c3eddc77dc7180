import { onlineManager } from '@tanstack/react-query';

/** Retries three times, but only while the device is online. */
export const retryWhileConnected = (failures: number) => failures < 3 && onlineManager.isOnline();

/**
 * Like `retryWhileConnected`, but not after a timeout: the traveller has already waited for half a
 * minute.
 */
export const retryUnlessSilent = (failures: number, { message }: Error) =>
	message !== 'Timeout' && retryWhileConnected(failures);
