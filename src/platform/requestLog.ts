import { createStore } from 'zustand/vanilla';
import type { Http, HttpReply } from './contracts/Network';
import { withoutSecrets } from './journal';

type Facts = Readonly<Record<string, unknown>>;

/** One request of the app, as a developer may see it. */
export type LoggedRequest = {
	readonly id: number;
	/** Milliseconds since the epoch. */
	readonly time: number;
	readonly method: string;
	/** Without its query. */
	readonly address: string;
	readonly query: Facts;
	readonly headers: Facts;
	readonly fields: Facts;
	readonly status?: number;
	/** Milliseconds until the reply began. */
	readonly duration?: number;
	/** Its beginning. */
	readonly reply?: string;
	readonly error?: string;
};

const capacity = 300;
/** Characters that are kept of a reply. */
const longest = 10_000;

/** What has been sent since a developer asked to see it, the latest first. Nothing is kept before. */
export const requestLog = createStore<{ isOn: boolean; requests: readonly LoggedRequest[] }>(
	() => ({ isOn: false, requests: [] }),
);

let count = 0;

const factsIn = (form = '') => withoutSecrets(Object.fromEntries(new URLSearchParams(form)));

/** The same connection, which tells the log what goes through it. */
export const logged = (http: Http): Http => ({
	async send(url, request) {
		if (!requestLog.getState().isOn) return http.send(url, request);
		const [address = url, query] = url.split('?', 2);
		const { method, headers, body } = request;
		const id = ++count;
		const time = Date.now();
		const entry: LoggedRequest = {
			id,
			time,
			method,
			address,
			query: factsIn(query),
			headers: withoutSecrets(headers),
			fields: factsIn(body),
		};
		requestLog.setState(({ requests }) => ({ requests: [entry, ...requests].slice(0, capacity) }));
		const add = (facts: Partial<LoggedRequest>) =>
			requestLog.setState(({ requests }) => ({
				requests: requests.map((one) => (one.id === id ? { ...one, ...facts } : one)),
			}));
		try {
			const reply = await http.send(url, request);
			add({ status: reply.status, duration: Date.now() - time });
			return listenedTo(reply, (text) => {
				add({ reply: String(withoutSecrets({ text }).text).slice(0, longest) });
			});
		} catch (error) {
			add({ error: String(error) });
			throw error;
		}
	},
});

const listenedTo = (reply: HttpReply, didRead: (text: string) => void): HttpReply => ({
	...reply,
	async text() {
		const text = await reply.text();
		didRead(text);
		return text;
	},
});
