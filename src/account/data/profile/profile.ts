import { queryOptions } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import type { EmailState, ProfileForm } from '../../model/profile/profileForm';

/** Saves changes to the user's account. Rejects with the backend's reason if it refuses. */
export async function saveProfile(values: Partial<ProfileForm>): Promise<void> {
	acceptReply(await Router.requestJSON('USER_UPDATE_PROFILE', { action: 'save', ...values }));
}

/** Sends an e-mail to confirm the address, unless it is already confirmed. */
export const verifyEmail = (email: string) =>
	Router.requestJSON<{ sent: boolean; verified: boolean }>('USER_UPDATE_PROFILE', {
		action: 'verifyEmail',
		email,
	});

/** Milliseconds between two checks whether the address has been confirmed. */
const pause = 5000;

/** Checks whether the account can use the address. Repeated until the address is confirmed. */
export const emailQuery = (email: string) =>
	queryOptions({
		queryKey: ['USER_UPDATE_PROFILE', email],
		async queryFn({ signal }): Promise<EmailState> {
			const { verified, available } = await Router.requestJSON<{
				verified: boolean;
				available: boolean;
			}>('USER_UPDATE_PROFILE', { action: 'testEmail', email }, signal);
			return { isVerified: verified === true, isAvailable: available };
		},
		meta: { reportAs: 'RequestType.USER_UPDATE_PROFILE / testEmail' },
		gcTime: 0,
		refetchInterval: ({ state: { data, status } }) => {
			const isOpen = data ? data.isAvailable && !data.isVerified : status === 'error';
			return isOpen ? pause : false;
		},
	});
