import { createSignal } from './createSignal';
import { withoutSecrets } from './withoutSecrets';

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

/** What the app asked of the device and of outside services, for the device panel and for tests. */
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
