/*
 * Drives the promo code screen as it is used during a booking: opened in selection mode, with a
 * callback for the applied code. The codes come from `FakePromotionsRepository`, which some tests
 * also call or override directly. The setup before each test ends once the list is visible.
 */
import { openScreen, renderScreen } from '@test/renderScreen';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { publish } from '@/core/bus/bus';
import { EVENTS_USER_DID_LEAVE } from '@/core/constants/topics';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LiveParam } from '@/navigation/LiveParam';
import { navigationRef } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { FakePromotionsRepository } from '../../data/promotions/FakePromotionsRepository';
import { Promotions } from './Promotions';

const onApplyCode = jest.fn();

const button = (name: string) => screen.getByRole<HTMLButtonElement>('button', { name });
/**
 * A button without the attribute counts as enabled.
 */
const isEnabled = (name: string) => button(name).getAttribute('aria-disabled') !== 'true';
const field = () => screen.getByPlaceholderText<HTMLInputElement>('Enter Promo Code');
const type = (text: string) => fireEvent.change(field(), { target: { value: text } });
/**
 * Reads the code from each checked card, where it is the last child.
 */
const chosen = () =>
	screen.getAllByRole('checkbox', { checked: true }).map(({ lastChild }) => lastChild?.textContent);

beforeEach(async () => {
	renderScreen({ Checkout: () => null, Promotions });
	await openScreen('Promotions', {
		selectionMode: true,
		onApplyCode: new LiveParam(onApplyCode),
	});
	// The list stays empty while loading, so a visible code means that loading is over.
	await screen.findByText('WQZU35');
});

test('codes can be added, chosen and applied to a booking', async () => {
	expect(chosen()).toEqual(['WQZU35']);
	expect(isEnabled('Apply promo code')).toBe(true);
	// Tapping the chosen code clears the choice, which leaves nothing to apply.
	fireEvent.click(screen.getByText('WQZU35'));
	expect(isEnabled('Apply promo code')).toBe(false);

	// Spaces alone do not count as a code.
	type('  ');
	expect(isEnabled('Add Promo')).toBe(false);
	// Adding the same code twice gives two entries that differ in their titles. The field is
	// emptied after each success.
	for (const title of ['Get 14% off with ABC', 'Get 16% off with ABC']) {
		type('ABC');
		fireEvent.click(button('Add Promo'));
		await screen.findByText(title);
		expect(field().value).toBe('');
	}
	fireEvent.click(screen.getByText('Get 14% off with ABC'));
	// Cards are compared by code, so tapping one 'ABC' checks both.
	expect(chosen()).toEqual(['ABC', 'ABC']);

	const apply = button('Apply promo code');
	fireEvent.click(apply);
	// The second tap must have no effect: the callback is expected exactly once.
	fireEvent.click(apply);
	expect(onApplyCode.mock.calls).toEqual([['ABC']]);
	expect(LocalDataStorage.getSelectedPromoCode()).toBe('ABC');
	await waitFor(() => expect(navigationRef.getCurrentRoute()?.name).toBe('Checkout'));
});

test('a refused code stays in the field', async () => {
	const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReturnValue();
	// Refuses just the next call; later ones get the usual behaviour again.
	jest
		.spyOn(FakePromotionsRepository, 'applyCode')
		.mockResolvedValueOnce({ success: false, message: 'Too late' });
	type('SUMMER');
	fireEvent.click(button('Add Promo'));
	await waitFor(() => expect(showInfo).toHaveBeenCalledWith('Warning', 'Too late'));
	expect(field().value).toBe('SUMMER');
});

test('added codes are removed on sign-out but not when the session expires', async () => {
	const { applyCode, fetchAllCodes } = FakePromotionsRepository;
	await applyCode('MINE');
	// Searches the reply as text, so it does not matter where in it the code is.
	const isThere = async () => JSON.stringify(await fetchAllCodes()).includes('MINE');
	// The expired session has to come first, while there is still a code that could be lost.
	publish(EVENTS_USER_DID_LEAVE, { reason: 'expired' });
	expect(await isThere()).toBe(true);
	publish(EVENTS_USER_DID_LEAVE, { reason: 'replaced' });
	expect(await isThere()).toBe(false);
});
