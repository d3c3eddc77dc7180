import { onlineManager } from '@tanstack/react-query';

/** Three more attempts, as long as there is a connection. */
export const retryWhileConnected = (failures: number) => failures < 3 && onlineManager.isOnline();

/** The same for what a traveller waits for: after half a minute without an answer there is no other attempt. */
export const retryUnlessSilent = (failures: number, { message }: Error) =>
	message !== 'Timeout' && retryWhileConnected(failures);
