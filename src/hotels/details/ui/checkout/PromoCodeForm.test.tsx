/*
 * Applies a promo code in the form and checks three endings: accepted, refused and not checked
 * because the request failed. Mock callbacks stand in for the checkout, so the test can compare
 * the reported states, the applied code and the popup's text.
 */
import { renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { PromoCodeForm } from './PromoCodeForm';

const [onOpenPromo, onApply] = [jest.fn(), jest.fn()];
const HotelsBook = () => (
	<PromoCodeForm
		isResting={false}
		onOpenPromo={onOpenPromo}
		onPromoCodeApply={onApply}
		onPromoCodeRemove={() => {}}
		showSummary={false}
		tiny="token"
	/>
);

test.each([
	['is valid', { success: true, discount: 20 }, undefined, undefined],
	['is invalid', { success: false }, undefined, /does not seem to be valid/],
	['could not be checked', new Error('Timeout'), 'typed', /offline/],
])('a promo code that %s', async (_, answer, left, text) => {
	jest.clearAllMocks();
	jest.spyOn(AnalyticsHelper, 'handleError').mockReturnValue();
	const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReturnValue();
	jest.spyOn(Router, 'requestJSON').mockImplementation(async () => {
		if (answer instanceof Error) throw answer;
		return answer;
	});
	renderScreen({ HotelsBook });
	fireEvent.click(screen.getByRole('button'));
	const field = screen.getByRole('textbox');
	fireEvent.change(field, { target: { value: 'SAVE20' } });
	// The asynchronous `act` also waits for the mocked answer, without which the last report would
	// be missing.
	await act(async () => fireEvent.keyDown(field, { key: 'Enter' }));
	// Typing reports 'typed' and Enter 'checking'. An answer of either kind then ends with
	// undefined, but a failed request returns to 'typed', which keeps booking disabled.
	expect(onOpenPromo.mock.calls).toEqual([['typed'], ['checking'], [left]]);
	expect(onApply.mock.calls).toEqual(text ? [] : [[{ code: 'SAVE20', discount: 20 }]]);
	expect(showInfo.mock.calls.map(([, words]) => words)).toEqual(
		text ? [expect.stringMatching(text)] : [],
	);
});
