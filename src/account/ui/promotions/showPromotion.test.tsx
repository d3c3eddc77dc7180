/*
 * Checks which promotion is offered and which notice follows a claim. `showCustom` is mocked, so
 * `offeredBy` takes the popup from its arguments and renders it. Within the first test each claim
 * decides what is offered next, so its steps cannot be reordered.
 */
import { renderScreen } from '@test/renderScreen';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Notices } from '@/ui/notices/Notices';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { FakePromotionsRepository } from '../../data/promotions/FakePromotionsRepository';
import { showPromotion, showUnclaimedPromotion } from './showPromotion';

const showCustom = jest.spyOn(AlertHelper, 'showCustom').mockReturnValue();

/** Renders the offered promotion's popup and returns its code. */
async function offeredBy(offer: Promise<void>) {
	cleanup();
	// Otherwise `calls[0]` would be the previous popup. The offer has already started by now, so
	// its own popup has to come later than this line.
	showCustom.mockClear();
	await offer;
	const popup = showCustom.mock.calls[0]?.[0];
	renderScreen({ PubSubModal: () => popup });
	render(<Notices />);
	return ['KR27P9M', 'WQZU35'].find((code) => screen.queryByText(code));
}

const claim = () => act(async () => fireEvent.click(screen.getByText('Claim Promo')));

test('a claimed promotion is not offered again', async () => {
	jest
		.spyOn(FakePromotionsRepository, 'applyCode')
		.mockResolvedValueOnce({ success: false, message: 'Too late' });
	expect(await offeredBy(showUnclaimedPromotion())).toBe('KR27P9M');
	await claim();
	expect(screen.getByText('Too late')).toBeTruthy();

	// The refused claim did not use up the promotion.
	expect(await offeredBy(showUnclaimedPromotion())).toBe('KR27P9M');
	await claim();
	expect(screen.getByText(/^Your promo code was applied/)).toBeTruthy();

	expect(await offeredBy(showUnclaimedPromotion())).toBe('WQZU35');
	await claim();
	expect(await offeredBy(showUnclaimedPromotion())).toBeUndefined();
});

test('a link offers its promotion, or a notice says that there is none', async () => {
	expect(await offeredBy(showPromotion('KR27P9M'))).toBe('KR27P9M');
	expect(await offeredBy(showPromotion('NONE'))).toBeUndefined();
	// Called again because `offeredBy` renders `Notices` only after its offer has ended.
	await act(() => showPromotion('NONE'));
	expect(screen.getByText('Provided code is invalid')).toBeTruthy();
});
