/*
 * Renders FareSelect with two fares, a basic one without price protection and an economy one with
 * it, and checks texts, roles and callbacks. A currency context with euros at a rate of 1 keeps
 * the expected amounts equal to the ones in the data.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { UserCurrencyContext } from '@/contexts/session';
import type { BookingFare } from '@/core/passengers/FareClass';
import { FareSelect } from './FareSelect';

const term = (message: string, enabled = true) => ({ message, enabled });
const fares: BookingFare[] = [
	{ fare_class: 'basic-economy', name: '', upsell_per_person: 0, terms: [term('Board last')] },
	{
		fare_class: 'economy',
		name: 'Main Cabin',
		upsell_per_person: 12.99,
		terms: [term('Choose a seat'), term('Board first', false)],
		price_protection_available: true,
	},
];

/**
 * The defaults select the basic fare in the full view. The props are spread last, so a test
 * overrides just what it is about.
 */
const draw = (props: Partial<ComponentProps<typeof FareSelect>> = {}) =>
	render(
		<UserCurrencyContext value={{ currency_code: 'EUR', currency_rate: 1 }}>
			<FareSelect
				fareClass="basic-economy"
				fares={fares}
				hasPriceProtection
				onSelect={jest.fn()}
				onTogglePriceProtection={jest.fn()}
				showSummary={false}
				{...props}
			/>
		</UserCurrencyContext>,
	).container;

test('each class shows its extra price and its features', () => {
	const onSelect = jest.fn();
	draw({ onSelect });
	const [basic, economy] = screen.getAllByRole('radio');
	// An extra price of 0 reads as Free, and 12.99 is cut to 12 in the next line, not rounded to
	// 13.
	expect(basic?.textContent).toBe('Basic EconomyFreeBoard last');
	expect(economy?.textContent).toBe('Main Cabin+€12/personChoose a seatBoard first');
	// The accessible name ends with the included feature, because the missing 'Board first' is
	// hidden from screen readers though its text is drawn.
	screen.getByRole('radio', { name: /Choose a seat$/ });
	fireEvent.click(screen.getByText('Main Cabin'));
	expect(onSelect).toHaveBeenCalledWith('economy');
});

test('price protection is disabled for a class without it', async () => {
	draw();
	// Waits for the text, as the cover may appear after a delay of 500 ms. The s flag lets the
	// pattern run across line breaks.
	await screen.findByText(/^Basic Economy fares aren't eligible.*Upgrade to Main Cabin/s);
	// The switch is still in the tree under the cover, but an inert ancestor keeps it from being
	// used.
	expect(screen.getByRole('switch').closest('[inert]')).not.toBeNull();
});

test('price protection can be turned off, and uses the charged currency', () => {
	const onTogglePriceProtection = jest.fn();
	draw({ fareClass: 'economy', onTogglePriceProtection });
	screen.getByText(/drops by €15 or more/);
	fireEvent.click(screen.getByRole('switch'));
	expect(onTogglePriceProtection).toHaveBeenCalledTimes(1);
});

test.each([
	[{ showSummary: true, fareClass: 'economy' }, 'Main Cabin (+€12/person)'],
	[{ showSummary: true, fareClass: 'first' }, ''],
	[{ fareClass: undefined }, ''],
] as const)('%j is drawn as "%s"', (props, text) => {
	// A class that isn't among the fares, or none at all, draws nothing.
	expect(draw(props).textContent).toBe(text);
});
