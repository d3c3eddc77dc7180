import { queryOptions, useMutation, useQueryClient } from '@tanstack/react-query';
import { isErrorResponse } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { recordFailure, reportError } from '@/core/errors';
import { watchSession } from '@/core/storage/LocalDataStorage';
import { User } from '@/core/user/User';
import { navigationRef } from '@/navigation/navigation';

/** Called when the session has ended, in which case the landing page replaces the rewards. */
function openSignIn() {
	if (navigationRef.getCurrentRoute()?.name !== 'RewardsLanding') return;
	navigationRef.navigate('InnerModal', { screen: 'Auth', params: { mode: 'email' } });
}

/** The name in the user's own link; empty until one is chosen. */
export const usernameQuery = queryOptions({
	queryKey: ['username'],
	async queryFn() {
		const { success, user } = await User.fetchUserInfo(openSignIn);
		if (success === false) throw new Error('There is no user info.');
		const name = user?.username;
		return name && name !== 'null' ? name : '';
	},
	gcTime: 0,
	staleTime: Number.POSITIVE_INFINITY,
});

/** Resolves to whether the name was available. */
export function useSaveUsername() {
	const cache = useQueryClient();
	return useMutation({
		async mutationFn(username: string) {
			const isSameSession = watchSession();
			const { duration, ...reply } = await recordFailure(
				'RequestType.USER_UPDATE_INFO',
				Router.requestJSON('USER_UPDATE_INFO', { username }),
			);
			if (isErrorResponse(reply)) {
				reportError('RequestType.USER_UPDATE_INFO', new Error(JSON.stringify(reply)));
				return false;
			}
			// The reply of a running request would contain the old name.
			await cache.cancelQueries(usernameQuery);
			if (isSameSession()) cache.setQueryData(usernameQuery.queryKey, username);
			return true;
		},
	});
}
