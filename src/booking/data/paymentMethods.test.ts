/*
 * Runs the card store against the in-memory API and replaces single API methods where a request
 * has to fail. `open` builds a new API and a new store each time, so no test sees cards changed by
 * another. The tests check both the returned promises and the store's state, partly before a
 * request has ended.
 */
import type { PaymentMethod } from '../model/PaymentData';
import { createFakePaymentMethodAPI } from './FakePaymentMethodAPI';
import { createPaymentMethods, type PaymentMethodsAPI } from './paymentMethods';

// Passes replies on without waiting.
jest.mock('@/core/delay', () => ({ delay: () => (value: unknown) => value }));

/**
 * The empty id makes `updatePaymentMethod` create the card instead of updating one.
 */
const newCard: PaymentMethod = {
	id: '',
	name: 'Ada Lovelace',
	cardNumber: '5555555555554444',
	expiryMonth: '12',
	expiryYear: '2099',
	address: { formatted_address: '1 Main Street' },
	isPreferred: true,
};

function open(changes: Partial<PaymentMethodsAPI> = {}) {
	const api = { ...createFakePaymentMethodAPI(), ...changes };
	// The spy still calls the real method; it only counts the requests for the list.
	const fetchAll = jest.spyOn(api, 'fetchAllPaymentMethods');
	return { cards: createPaymentMethods(api), fetchAll };
}

test('a new card is listed without its code, as the only preferred one', async () => {
	const { cards } = open();
	const saving = cards.updatePaymentMethod({ ...newCard, securityCode: '123' });
	// Checked before awaiting: the flag is set synchronously, in the same call that starts the
	// request.
	expect(cards.store.getState().isLoading).toBe(true);
	await saving;
	const list = await cards.getAllPaymentMethods();
	// Three samples and the new card. The first sample was preferred before and must have lost the
	// flag.
	expect(list).toHaveLength(4);
	expect(list.filter(({ isPreferred }) => isPreferred)).toEqual([
		{ ...newCard, id: expect.stringMatching(/^[\da-f-]{36}$/) },
	]);
	expect(cards.store.getState()).toMatchObject({ data: list, isLoading: false });
});

test('a card with a new number loses its brand', async () => {
	const { cards } = open();
	const visa = await cards.getPaymentMethod('1');
	await cards.updatePaymentMethod({ ...visa, name: 'Ada Lovelace' });
	expect((await cards.getAllPaymentMethods())[0]).toEqual({ ...visa, name: 'Ada Lovelace' });
	// The number differs from the stored 4242, so the brand goes, although `visa` still carries
	// it.
	await cards.updatePaymentMethod({ ...visa, cardNumber: '5555555555554444' });
	expect((await cards.getAllPaymentMethods())[0]?.cardType).toBeUndefined();
	await expect(cards.updatePaymentMethod({ ...visa, id: '9' })).rejects.toThrow('does not exist');
});

test('requests the list only for a card that isn’t in it', async () => {
	const { cards, fetchAll } = open();
	// With `false` an empty list is still loaded, which is the first request. Card 3 is then found
	// in the store, and card 9 fails without a request because the list is no longer empty.
	await expect(cards.getPaymentMethod('2', false)).resolves.toMatchObject({ cardNumber: '1042' });
	await cards.getPaymentMethod('3');
	await expect(cards.getPaymentMethod('9', false)).rejects.toThrow('PaymentMethod id=9 not found');
	expect(fetchAll).toHaveBeenCalledTimes(1);
	// Here `refetch` defaults to true, so the missing card costs a second request before the
	// error.
	await expect(cards.getPaymentMethod('9')).rejects.toThrow('PaymentMethod id=9 not found');
	expect(fetchAll).toHaveBeenCalledTimes(2);
});

test('a card is hidden at once when deleted, and reappears if that fails', async () => {
	const refuse = jest.fn().mockResolvedValue({ success: false, message: 'Try again later' });
	// After a successful deletion the id stays marked, since `data` isn't loaded again. After a
	// refused one the mark is removed.
	for (const [deletion, left] of [
		[{}, ['1']],
		[{ deletePaymentMethod: refuse }, []],
	] as const) {
		const { cards } = open(deletion);
		const marked = () => [...cards.store.getState().deletedCardsIds];
		const deleting = cards.deletePaymentMethod({ ...newCard, id: '1' });
		expect(marked()).toEqual(['1']);
		// Only the refused deletion gets into this handler.
		await deleting.catch((error) => expect(error).toEqual(new Error('Try again later')));
		expect(marked()).toEqual(left);
	}
});

test('a failed or cancelled request ends loading', async () => {
	// The rejection skips `setState({ data })`, but the `finally` block still resets `isLoading`.
	const { cards } = open({ fetchAllPaymentMethods: () => Promise.reject(new Error('Aborted')) });
	await expect(cards.getAllPaymentMethods()).rejects.toThrow('Aborted');
	expect(cards.store.getState().isLoading).toBe(false);
});
