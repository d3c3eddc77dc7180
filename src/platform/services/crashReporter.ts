import { journal } from '../journal';

/** No service is connected yet: add a `crashReporter.native.ts` with the same interface. */
export const crashReporter = {
	/** Adds a line to the log of the next crash report. */
	log(line: string) {
		journal.write('crashReporter', 'log', { line });
	},

	recordError(error: Error, name: string) {
		journal.write('crashReporter', 'recordError', { name, error });
	},

	/** An empty text removes it. */
	setUserId(id: string) {
		journal.write('crashReporter', 'setUserId', { id });
	},

	/** An empty text removes it. */
	setAttribute(name: string, value: string) {
		journal.write('crashReporter', 'setAttribute', { [name]: value });
	},
};
