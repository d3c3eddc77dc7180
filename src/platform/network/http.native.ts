import { Platform } from 'react-native';
import type { HttpReply } from '../contracts/Network';
import { logged } from './requestLog';

const cancelled = () => Object.assign(new Error('Aborted'), { name: 'AbortError' });

/**
 * Milliseconds. Longer than any request takes, since callers cancel theirs in time. By itself iOS
 * ends a request after a minute without an answer, and a hotel booking may take longer.
 */
const longestRequest = 300_000;

/**
 * Uses XMLHttpRequest. On Android, Expo's `fetch` treats a partial reply as complete when the
 * connection breaks or the request is cancelled.
 */
export const http = logged({
	send: (url, { method, headers, body, signal }) =>
		new Promise<HttpReply>((resolve, reject) => {
			const request = new XMLHttpRequest();
			const cancel = () => request.abort();
			request.onload = () =>
				resolve({
					status: request.status,
					// Not available on phones.
					statusText: '',
					url: request.responseURL || url,
					headers: { get: (name) => request.getResponseHeader(name) },
					text: async () => request.responseText,
				});
			request.onerror = () => reject(new Error('Network request failed'));
			request.ontimeout = request.onerror;
			request.onabort = () => reject(cancelled());
			request.onloadend = () => signal?.removeEventListener('abort', cancel);

			if (signal?.aborted) return reject(cancelled());
			signal?.addEventListener('abort', cancel);
			request.open(method, url);
			if (Platform.OS === 'ios') request.timeout = longestRequest;
			for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
			request.send(body);
		}),
});
