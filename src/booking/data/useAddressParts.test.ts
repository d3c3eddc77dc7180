/*
 * Checks when the hook asks for the parts of an address and whether it still delivers them after
 * the address has changed. `find` holds the reply back, renders again with the later payment and
 * only then answers.
 */
import { act, renderHook } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import type { AddressComponents } from '../model/BillingAddress';
import { useAddressParts } from './useAddressParts';

type Payment = Parameters<typeof useAddressParts>[0];

const home = { formatted_address: '5 Elm Street, Springfield, IL 62701' };
const parts = { line_1: '5 Elm Street' };
const reply = { success: true, address: parts };

/** What is found for an address that changes before the answer comes. */
async function find(first: Payment, later: Payment = first) {
	const answers: (() => void)[] = [];
	const requestJSON = jest
		.spyOn(Router, 'requestJSON')
		.mockImplementation(() => new Promise((resolve) => answers.push(() => resolve(reply))));
	// Spying again on the same method can return the existing spy, whose calls from earlier cases
	// would be counted too.
	requestJSON.mockClear();
	const found: AddressComponents[] = [];
	const { rerender } = renderHook(
		(payment: Payment) => useAddressParts(payment, (one) => found.push(one)),
		{ initialProps: first },
	);
	rerender(later);
	// There is no answer to give if the hook made no request.
	await act(async () => answers[0]?.());
	return { found, asked: requestJSON.mock.calls.length };
}

// Each row has the first payment, the later one, the parts found and the number of requests. In
// the second row the replacement aborts the first request and already has parts, so the count
// stays 1 and nothing is found.
test.each<[string, Payment, Payment | undefined, AddressComponents[], number]>([
	['of an account', { billingAddress: home }, undefined, [parts], 1],
	[
		'of an account, replaced by another one',
		{ billingAddress: home },
		{ billingAddress: { formatted_address: '1 Main St' }, billingAddressComponents: {} },
		[],
		1,
	],
	['that is known', { billingAddress: home, billingAddressComponents: {} }, undefined, [], 0],
	['that is missing', { billingAddress: { formatted_address: '' } }, undefined, [], 0],
])('the parts of an address %s', async (_, first, later, found, asked) => {
	expect(await find(first, later)).toEqual({ found, asked });
});
