/*
 * Checks which replies `acceptReply` returns unchanged and which it turns into errors, and in what
 * order a refusal picks its words.
 */
import { type ApiResponse, acceptReply, BackendRefusal } from './ApiResponse';

/**
 * Undefined means accepted. If another object came back, the failed `expect` would itself be
 * caught and returned, so the caller's check still fails.
 */
const failureOf = (reply: ApiResponse, options?: Parameters<typeof acceptReply>[1]) => {
	try {
		expect(acceptReply(reply, options)).toBe(reply);
	} catch (error) {
		return error;
	}
};

test.each<[ApiResponse, string]>([
	[{ success: false, message: 'no_access', message_localized: 'Geen toegang' }, 'Geen toegang'],
	[{ success: false, message: 'Sold out', reason: 'gone' }, 'Sold out'],
	[{ success: false, reason: 'Taken' }, 'Taken'],
	[{ success: false }, ''],
])('%j is a refusal that tells the traveller "%s"', (reply, words) => {
	const failure = failureOf(reply);
	expect(failure).toBeInstanceOf(BackendRefusal);
	expect(failure).toMatchObject({ message: words });
});

test('a truncated reply is neither a refusal nor a confirmation', () => {
	expect(failureOf({})).toBeUndefined();
	expect(failureOf({ success: true }, { mustConfirm: true })).toBeUndefined();
	const failure = failureOf({}, { mustConfirm: true });
	expect(failure).toBeInstanceOf(Error);
	// `BackendRefusal` is an `Error` too, so the check above can't tell them apart.
	expect(failure).not.toBeInstanceOf(BackendRefusal);
});
