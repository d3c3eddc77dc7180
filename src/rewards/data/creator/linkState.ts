import { useMutation, useQueryClient } from '@tanstack/react-query';
import { type ApiResponse, acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { publish } from '@/core/bus/bus';
import { Constants } from '@/core/constants/Constants';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { recordFailure, reportError } from '@/core/errors';
import { User } from '@/core/user/User';
import { SignInCancelled } from '@/platform/contracts/SignInProviders';
import { signInProviders } from '@/platform/signInProviders';

/**
 * Runs what may link the user's TikTok account, and tells the whole app when it has. Ends as the action does.
 * It goes on when its screen has closed: others show what it changes.
 */
export async function notifyOnLinkedStateChange(action: () => Promise<boolean>): Promise<boolean> {
	const wasLinked = User.getPreferences()?.is_tiktok_linked;
	const isDone = await action();
	if (isDone) {
		const { user } = await User.fetchUserInfo();
		if (user?.is_tiktok_linked !== wasLinked) publish(EVENTS_AUTH_DID_CHANGE);
	}
	return isDone;
}

/** Sends what links or proves an account. */
export const accepted = async <Reply extends ApiResponse>(request: Promise<Reply>) =>
	acceptReply(await request, { mustConfirm: true });

/** What the programme says, to those with a linked account and to those without. */
export const PROGRAM = { queryKey: ['TIKTOK_SPONSORED'] };

/** Completes with nothing when the user gives up. What TikTok says of a failure is for developers. */
async function tiktokAuth() {
	try {
		const { TIKTOK_CALLBACK_URL, TIKTOK_SCOPES } = Constants;
		return await signInProviders.tiktok.authorize(TIKTOK_CALLBACK_URL, TIKTOK_SCOPES);
	} catch (error) {
		if (error instanceof SignInCancelled) return undefined;
		reportError('TIKTOK', error);
		throw new Error();
	}
}

/** Links the account by signing in at TikTok. */
export function useTikTokAuthData() {
	const queries = useQueryClient();
	const { mutateAsync: link, isPending } = useMutation({
		mutationKey: ['TIKTOK'],
		mutationFn: (proof: { code: string; code_verifier: string }) =>
			recordFailure('TIKTOK', accepted(Router.requestJSON('TIKTOK', { context: 'app', ...proof }))),
	});
	const signIn = async () => {
		const proof = await tiktokAuth();
		if (proof) await link({ code: proof.code, code_verifier: proof.codeVerifier });
		return proof !== undefined;
	};
	return {
		/** Fails with what to tell the user, if there is anything to tell. */
		async refreshAuthData(): Promise<void> {
			if (await notifyOnLinkedStateChange(signIn)) queries.invalidateQueries(PROGRAM);
		},
		/** While the backend has its turn: TikTok itself may never answer. */
		isPending,
	};
}
