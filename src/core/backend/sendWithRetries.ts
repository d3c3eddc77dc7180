import type { HttpReply, HttpRequest } from '@/platform/contracts/Http';
import { isServerTimeout, isSuccessful } from './checkStatus';
import { sendWithin } from './sendWithin';
import { TarvolinInternalError } from './TarvolinInternalError';

/** 0.4 s after the first attempt began, then twice as long each time; the chance share parts phones that failed together. */
const delayAfter = (attempts: number) => 2 ** (attempts + 1) * 100 * (1 + Math.random() / 5);

const failure = (reply: HttpReply, attempts: number) =>
	isServerTimeout(reply)
		? new Error('Timeout')
		: new TarvolinInternalError(
				reply,
				`_fetchWithRetries: Still no successful response after ${attempts} retries, giving up.`,
			);

/** For what must arrive: any failure but a cancellation is followed by another attempt. */
export async function sendWithRetries(
	retries: number,
	milliseconds: number,
	url: string,
	request: HttpRequest,
): Promise<HttpReply> {
	for (let attempts = 1; ; attempts++) {
		const startedAt = Date.now();
		const isLast = attempts > retries;
		try {
			const reply = await sendWithin(milliseconds, url, request);
			if (isSuccessful(reply)) return reply;
			if (isLast) throw failure(reply, attempts);
		} catch (error) {
			if (isLast || request.signal?.aborted) throw error;
		}
		const rest = startedAt + delayAfter(attempts) - Date.now();
		await new Promise((resolve) => setTimeout(resolve, rest));
	}
}
