import { queryOptions } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import type { EmailState, ProfileForm } from '../../model/profile/profileForm';

/** Changes the signed-in user's account; fails with what the backend has against it. */
export async function saveProfile(values: Partial<ProfileForm>): Promise<void> {
	acceptReply(await Router.requestJSON('USER_UPDATE_PROFILE', { action: 'save', ...values }));
}

/** Has a mail sent to the address, unless its owner has confirmed it already. */
export const verifyEmail = (email: string) =>
	Router.requestJSON<{ sent: boolean; verified: boolean }>('USER_UPDATE_PROFILE', {
		action: 'verifyEmail',
		email,
	});

/** Milliseconds between two questions whether the mail has been answered. */
const pause = 5000;

/** Whether the account can move to the address: asked again until its owner has confirmed it. */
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
