/*
 * Checks that the book button and the charge summaries before and after a booking show matching
 * amounts. Each purchase is rendered in full and its texts are compared, so differences in
 * rounding or currency conversion count too.
 */
import { render, screen } from '@testing-library/react';
import { BookButton } from '@/booking/ui/steps/BookButton';
import { UserCurrencyContext } from '@/contexts/session';
import { chargesOfReservation } from '../../model/checkout/charges';
import { moneyOf } from '../../model/checkout/HotelCheckoutState';
import { sampleBook } from '../../model/checkout/sampleRoom.fixture';
import type { HotelPriceDetails } from '../../model/HotelPriceDetails';
import { HotelChargeSummary } from './HotelChargeSummary';

const rates: Partial<HotelPriceDetails>[] = [
	{ display_total: 238.24 },
	{ display_total: 0.3 },
	{ display_total: 1089.99, display_property_fee: 138 },
	{ display_total: 455.27, display_property_fee: 0.07 },
];
/**
 * Undefined means no promo code, unlike a code worth 0. The 500 exceeds each total above except
 * 1089.99.
 */
const discounts = [undefined, 0, 0.1, 23.82, 30, 500];
const currencies = [
	{ currency_code: 'USD', currency_rate: 1 },
	{ currency_code: 'EUR', currency_rate: 0.9173 },
	{ currency_code: 'JPY', currency_rate: 147.31 },
	{ currency_code: 'KWD', currency_rate: 0.3071 },
];

/**
 * 4 rates with 6 discounts give 24 purchases, which are repeated for each currency.
 */
const purchases = rates.flatMap((prices) => discounts.map((discount) => ({ prices, discount })));

/** The amount beside the title. */
const amountOf = (title: string) =>
	screen.queryAllByText(title).map((one) => one.nextElementSibling?.textContent);

/** The price on the button, and the amounts in the summaries before and after the booking. */
function amountsOf(
	{ prices, discount }: (typeof purchases)[number],
	currency: (typeof currencies)[number],
) {
	const book = sampleBook(prices);
	const { price, charges } = moneyOf(
		book,
		discount === undefined ? undefined : { code: 'A', discount },
	);
	// The reservation gets the same price details and discount as the checkout, so both summaries
	// start from equal figures.
	const { price_details } = book.room_info;
	const reservation = {
		itinerary: { id: 1, status: 'Confirmed', check_in: book.check_in, check_out: book.check_out },
		itinerary_details: { room_type: 'Twin', num_rooms: 1, num_nights: 2 },
		hotel: { id: 42, name: 'Grand Hotel' },
		price_details,
		discount,
		important_information: [],
	};
	const { unmount } = render(
		<UserCurrencyContext value={currency}>
			<BookButton
				currencyCode={currency.currency_code}
				currencyRate={currency.currency_rate}
				onPress={() => {}}
				price={price}
			/>
			<HotelChargeSummary {...charges} />
			<HotelChargeSummary {...chargesOfReservation(reservation)} />
		</UserCurrencyContext>,
	);
	const asked = screen.getByRole('button').textContent?.replace('Book now for ', '');
	// With a property fee, as in the rate with 138, the button is compared with 'Due Now',
	// otherwise with the total.
	const due = amountOf(price_details.display_property_fee ? 'Due Now' : 'Total Charges');
	const totals = amountOf('Total Charges');
	// The loop renders again in the same test, and leftovers would add more matches to the
	// queries.
	unmount();
	return { asked, due, totals };
}

test.each(currencies)('each price is the same everywhere in $currency_code', (currency) => {
	for (const purchase of purchases) {
		const { asked, due, totals } = amountsOf(purchase, currency);
		// The purchase stands on both sides only so that a failure names it. Two entries are
		// expected, one from each summary.
		expect([purchase, due]).toEqual([purchase, [asked, asked]]);
		// With a property fee the total isn't compared with the button, so the two summaries are
		// compared with each other.
		expect(totals[0]).toBe(totals[1]);
	}
});
