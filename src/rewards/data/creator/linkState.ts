import { useMutation, useQueryClient } from '@tanstack/react-query';
import { type ApiResponse, acceptReply } from '@/core/backend/ApiResponse';
import { Router } from '@/core/backend/Router';
import { publish } from '@/core/bus/bus';
import { Constants } from '@/core/constants/Constants';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { recordFailure, reportError } from '@/core/errors';
import { User } from '@/core/user/User';
import { SignInCancelled } from '@/platform/contracts/SignInProviders';
import { signInProviders } from '@/platform/services/signInProviders';

/**
 * Runs an action that may link the user's TikTok account, and publishes the change. Continues after
 * its screen has closed, since other screens show the state, too.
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

/** Awaits a request to link or verify an account, and throws if it is refused. */
export const accepted = async <Reply extends ApiResponse>(request: Promise<Reply>) =>
	acceptReply(await request, { mustConfirm: true });

/** The query of the creator programme, with or without a linked account. */
export const PROGRAM = { queryKey: ['TIKTOK_SPONSORED'] };

/**
 * Returns undefined when the user cancels. Errors have no text, since TikTok's are for developers.
 */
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

/** Links the account by signing in with TikTok. */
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
		/** Throws an error whose message is the text for the user, or empty. */
		async refreshAuthData(): Promise<void> {
			if (await notifyOnLinkedStateChange(signIn)) queries.invalidateQueries(PROGRAM);
		},
		/** Only while the backend replies: TikTok itself may never return. */
		isPending,
	};
}
