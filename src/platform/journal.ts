import { createSignal } from './createSignal';

export type JournalEntry = {
	/** Milliseconds since the epoch. */
	readonly time: number;
	readonly service: string;
	readonly call: string;
	readonly args: Readonly<Record<string, unknown>>;
};

const capacity = 2000;
const entries: JournalEntry[] = [];
const changed = createSignal<void>();

/** Calls to the device and to outside services, for the device panel and tests. */
export const journal = {
	write(service: string, call: string, args: Readonly<Record<string, unknown>> = {}) {
		const shown = Object.entries(args).filter(([, value]) => value !== undefined);
		entries.push({
			time: Date.now(),
			service,
			call,
			args: withoutSecrets(Object.fromEntries(shown)),
		});
		if (entries.length > capacity) entries.splice(0, entries.length - capacity);
		changed.emit();
	},

	read(service?: string, call?: string): readonly JournalEntry[] {
		return entries.filter(
			(entry) =>
				(service === undefined || entry.service === service) &&
				(call === undefined || entry.call === call),
		);
	},

	clear() {
		entries.length = 0;
		changed.emit();
	},

	subscribe: changed.subscribe,
};

const secretName =
	'session|token|tiny|password|secret|cookie|authorization|card|cvc|cvv|captcha|verifier|(?:activation|auth)_?code';
/** An activation code also gives access to an account. */
const secretKey = new RegExp(`${secretName}|^code$`, 'i');
const secretInJson = new RegExp(`("[^"]*(?:${secretName})[^"]*"\\s*:\\s*)("[^"]*"|\\d+)`, 'gi');
const urlQuery = /([a-z][a-z0-9+.-]*:\/\/[^\s"'<>?#]*)\?[^\s"'<>#]*/gi;

const cleanText = (text: string) => text.replace(urlQuery, '$1?…').replace(secretInJson, '$1"…"');

type Facts = Readonly<Record<string, unknown>>;

/**
 * A copy that is safe to show: without URL queries, and without values whose names suggest a
 * secret.
 */
export const withoutSecrets = (facts: Facts): Facts =>
	Object.fromEntries(
		Object.entries(facts).map(([name, value]) => [
			name,
			secretKey.test(name) && value != null && typeof value !== 'boolean' ? '…' : clean(value),
		]),
	);

function clean(value: unknown): unknown {
	if (typeof value === 'string') return cleanText(value);
	if (value instanceof Error) return cleanText(`${value.name}: ${value.message}`);
	if (Array.isArray(value)) return value.map(clean);
	return typeof value === 'object' && value !== null ? withoutSecrets({ ...value }) : value;
}
