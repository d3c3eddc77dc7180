import { createStore } from 'zustand/vanilla';
import type { Http, HttpReply } from '../contracts/Network';
import { withoutSecrets } from '../journal';

type Facts = Readonly<Record<string, unknown>>;

/** A request as shown to developers. */
export type LoggedRequest = {
	readonly id: number;
	/** Milliseconds since the epoch. */
	readonly time: number;
	readonly method: string;
	/** Address without its query. */
	readonly address: string;
	readonly query: Facts;
	readonly headers: Facts;
	readonly fields: Facts;
	readonly status?: number;
	/** Milliseconds until the reply began. */
	readonly duration?: number;
	/** The beginning of the reply. */
	readonly reply?: string;
	readonly error?: string;
};

const capacity = 300;
/** Maximum number of characters kept of a reply. */
const longest = 10_000;

/** Requests since a developer switched the log on, latest first. */
export const requestLog = createStore<{ isOn: boolean; requests: readonly LoggedRequest[] }>(
	() => ({ isOn: false, requests: [] }),
);

let count = 0;

const factsIn = (form = '') => withoutSecrets(Object.fromEntries(new URLSearchParams(form)));

/** Adds the requests of an `Http` to the log. */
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
