import { journal } from './journal';

/** Bound to no service yet: a `crashReporter.native.ts` of this form binds one. */
export const crashReporter = {
	/** Lines that a later report carries, to tell what led to it. */
	log(line: string) {
		journal.write('crashReporter', 'log', { line });
	},

	recordError(error: Error, name: string) {
		journal.write('crashReporter', 'recordError', { name, error });
	},

	setUserId(id: string) {
		journal.write('crashReporter', 'setUserId', { id });
	},

	setAttribute(name: string, value: string) {
		journal.write('crashReporter', 'setAttribute', { [name]: value });
	},
};
