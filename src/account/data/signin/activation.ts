import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { type ApiResponse, acceptReply } from '@/core/backend/ApiResponse';
import { isConnectionLost, outageText } from '@/core/backend/backendErrors';
import type { FormRecord } from '@/core/backend/encodeData';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import { numberOf, textOf } from '@/core/backend/sentValues';
import { watchSession } from '@/core/storage/LocalDataStorage';
import { latinDigits } from '@/core/text/numbers';
import { User } from '@/core/user/User';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { ActivationPurpose } from '../../routes';
import { readNewUser, takeSession } from './signIn';

const { activation } = LocalizedStrings;

type CodeReply = ApiResponse & { code_length?: number; sessionId?: string };

/** Sends a request and reports its result. Rejects with the backend's reason if it refuses. */
async function send(tap: string, type: RequestType, data?: FormRecord): Promise<CodeReply> {
	const report = (result?: string, parameters?: { reason: string }) =>
		AnalyticsHelper.addTapButtonEvent(tap, 'ActivateAccount', parameters, result);
	report();
	let reply: CodeReply | undefined;
	try {
		reply = await Router.requestJSON<CodeReply>(type, data);
		acceptReply(reply, { mustConfirm: true });
		report('ok');
		return reply;
	} catch (error) {
		report('fail', { reason: 'response.success is false' });
		if (!reply) AnalyticsHelper.handleError(`RequestType.${type}`, error);
		throw error;
	}
}

const invalidCode = () => inCapitals(activation.invalidMessage);

async function isActiveAlready(): Promise<boolean> {
	await User.fetchUserInfo();
	return User.isLoggedIn();
}

/**
 * Activates or recovers the account with the code from the e-mail. Rejects with a message for the
 * user.
 */
export async function submitCode(purpose: ActivationPurpose, userString: string, typed: string) {
	// Normalized, because `latinDigits` leaves wide digits as they are.
	const code = latinDigits(typed.normalize('NFKC'));
	if (purpose === 'activation') {
		const isSameSession = watchSession();
		await send('verify', 'AUTH_ACTIVATE', { activationCode: code }).catch(async (error) => {
			// An active account refuses every code. Another device may have activated it, or an earlier
			// attempt whose reply was lost.
			if (!isConnectionLost(error) && (await isActiveAlready())) return;
			throw new Error(outageText(error) ?? Router.printableErrorMessage(error, invalidCode()));
		});
		// Leaving the screen ends the session, and the next one is anonymous.
		if (!isSameSession()) throw new Error(LocalizedStrings.errors.somethingWentWrong);
	} else {
		const data = { action: 'reset', userString, code };
		const reply = await send('recover_account', 'AUTH_ACCOUNT_RECOVERY', data).catch((error) => {
			throw new Error(outageText(error) ?? invalidCode());
		});
		// Unless the backend sends a new session, the current one now belongs to the account.
		takeSession({ sessionId: textOf(reply.sessionId) ?? User.getSessionID() });
	}
	await readNewUser();
	User.updateUserInfo();
	User.markSignedIn({ isActivated: true, email: userString });
}

/** Requests another code. Returns its number of digits if the backend sends it. */
export async function resendCode(purpose: ActivationPurpose, userString: string) {
	try {
		const { code_length } = await (purpose === 'activation'
			? send('resend_code', 'AUTH_ACTIVATE_RESEND')
			: send('resend_code', 'AUTH_ACCOUNT_RECOVERY', { userString }));
		return numberOf(code_length);
	} catch (error) {
		throw new Error(outageText(error) ?? inCapitals(activation.error));
	}
}
