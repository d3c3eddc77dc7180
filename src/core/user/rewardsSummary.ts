import { Router } from '@/core/backend/Router';
import { reportError } from '@/core/errors';
import { type ApiResponse, isErrorResponse } from '../backend/ApiResponse';
import { numberOf } from '../backend/sentValues';
import { isLoggedIn } from './signedInUser';

/** In US dollars. */
type RewardsBalance = {
	available_balance: number;
	locked_balance: number;
	total_payout: number;
	credit_spent: number;
};

type SharedRequest = {
	controller: AbortController;
	outcome: Promise<RewardsBalance | undefined>;
	waiting: number;
};

let balance: RewardsBalance | undefined;
let request: SharedRequest | undefined;

/**
 * The rewards balance of the signed-in user, cached unless `forceRefresh` is set. Callers share a
 * running request, which is cancelled only when all of them have cancelled. If the request fails,
 * returns the last known balance.
 */
export async function getRewardsSummary({
	forceRefresh = false,
	signal,
}: {
	forceRefresh?: boolean;
	signal?: AbortSignal;
} = {}): Promise<RewardsBalance | undefined> {
	if (!isLoggedIn()) return undefined;
	if (balance && !forceRefresh) return balance;
	request ??= startRequest();
	return waitFor(request, signal);
}

/** Called on logout. Callers that are waiting get undefined. */
export function forgetRewardsSummary(): void {
	balance = undefined;
	request?.controller.abort();
	request = undefined;
}

function startRequest(): SharedRequest {
	const controller = new AbortController();
	return { controller, outcome: read(controller.signal), waiting: 0 };
}

async function read(signal: AbortSignal): Promise<RewardsBalance | undefined> {
	try {
		const reply = await Router.requestJSON<RewardsBalance>('REWARDS_BALANCE', undefined, signal);
		if (signal.aborted) return undefined;
		balance = readBalance(reply);
	} catch (error) {
		if (signal.aborted) return undefined;
		reportError('RequestType.REWARDS_BALANCE', error);
		if (!balance) throw error;
	}
	return balance;
}

function readBalance(reply: ApiResponse & { [Name in keyof RewardsBalance]?: unknown }) {
	if (isErrorResponse(reply) || reply.available_balance === undefined) {
		throw new Error(JSON.stringify({ ...reply, duration: undefined }));
	}
	// A new user's sums may be null.
	const amount = (name: keyof RewardsBalance) => numberOf(reply[name]) ?? 0;
	return {
		available_balance: amount('available_balance'),
		locked_balance: amount('locked_balance'),
		total_payout: amount('total_payout'),
		credit_spent: amount('credit_spent'),
	};
}

/** Rejects when the caller cancels; the shared request continues for the others. */
function cancellation(signal: AbortSignal | undefined): Promise<never> {
	return new Promise((_, reject) => {
		const cancel = () => reject(Object.assign(new Error('Aborted'), { name: 'AbortError' }));
		if (signal?.aborted) cancel();
		signal?.addEventListener('abort', cancel, { once: true });
	});
}

async function waitFor(shared: SharedRequest, signal: AbortSignal | undefined) {
	shared.waiting += 1;
	try {
		return await Promise.race([shared.outcome, cancellation(signal)]);
	} finally {
		shared.waiting -= 1;
		if (shared.waiting === 0) {
			shared.controller.abort();
			request = request === shared ? undefined : request;
		}
	}
}
