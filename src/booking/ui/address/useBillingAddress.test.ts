/*
 * Checks when `useBillingAddress` asks the backend to split an address, and what it reports
 * afterwards. `find` holds the mocked replies back until the hook has been rendered again, so that
 * an address can change while its request is still under way. A last test calls `parseAddress`
 * directly.
 */
import { act, renderHook } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { parseAddress } from '../../data/parseAddress';
import { useBillingAddress } from './useBillingAddress';

type Owner = Omit<Parameters<typeof useBillingAddress>[0], 'onUpdate'>;

const home = { formatted_address: '5 Elm Street, Springfield, IL 62701' };
const parts = { line_1: '5 Elm Street' };
const reply = { success: true, address: parts };

/** Returns what is reported for an address that may change before the reply. */
async function find(first: Owner, later: Owner = first) {
	// One function per request; calling it delivers the reply.
	const answers: (() => void)[] = [];
	const requestJSON = jest
		.spyOn(Router, 'requestJSON')
		.mockImplementation(() => new Promise((resolve) => answers.push(() => resolve(reply))));
	// Spying again can return the same mock, whose earlier calls would be counted too.
	requestJSON.mockClear();
	const onUpdate = jest.fn();
	const { rerender } = renderHook((owner: Owner) => useBillingAddress({ ...owner, onUpdate }), {
		initialProps: first,
	});
	rerender(later);
	// No request is made for known or missing addresses, so there may be nothing to answer.
	await act(async () => answers[0]?.());
	return { found: onUpdate.mock.calls, asked: requestJSON.mock.calls.length };
}

// Each row has the first owner, a later one if it changes, the expected reports and the number of
// requests. A replaced address was asked for once, but its late reply isn't reported.
test.each<[string, Owner, Owner | undefined, unknown[], number]>([
	['of an account', { address: home }, undefined, [[home, parts]], 1],
	[
		'of an account, replaced by another one',
		{ address: home },
		{ address: { formatted_address: '1 Main St' }, addressComponents: {} },
		[],
		1,
	],
	['that is known', { address: home, addressComponents: {} }, undefined, [], 0],
	['that is missing', { address: { formatted_address: '' } }, undefined, [], 0],
])('the parts of an address %s', async (_, first, later, found, asked) => {
	expect(await find(first, later)).toEqual({ found, asked });
});

test('an address with an empty list of parts is split like a typed one', async () => {
	const requestJSON = jest.spyOn(Router, 'requestJSON').mockResolvedValue(reply);
	await parseAddress({ ...home, address_components: [] });
	expect(requestJSON.mock.lastCall?.[1]).toEqual({ address: home.formatted_address });
});
