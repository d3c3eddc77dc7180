/*
 * Sends the browser's requests through `sendRequest` and journals their outcome, inside the
 * wrapper that keeps the developers' request log.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import { journal } from '../journal';
import { logged } from './requestLog';
import { sendRequest } from './sendRequest';

export const http = logged({
	async send(url, request) {
		const note = (outcome: { status: number } | { error: string }) =>
			journal.write('http', request.method, { url, ...outcome });
		try {
			// Thrown within the `try`, so that it is journalled like a real lost connection.
			if (simulatedDevice.get('connection') === 'offline')
				throw new Error('Network request failed');
			const reply = await sendRequest(url, request);
			// Noted before the body is read, so a reply that breaks off later still stands here
			// with its status.
			note({ status: reply.status });
			return reply;
		} catch (error) {
			note({ error: String(error) });
			throw error;
		}
	},
});
