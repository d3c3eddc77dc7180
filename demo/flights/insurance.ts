/*
 * Answers requests for trip insurance and baggage cover, and serves the style sheet for the
 * insurance offer. `insurance` finds the booking, takes a share of the trip's cost as the price
 * and returns it both as a number and inside rendered HTML. `baggageService` needs no booking: it
 * converts fixed dollar amounts into the requested currency.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { rates, toCents } from '../data/currencies';
import { number, record, text } from '../fields';
import type { Operation } from '../Operation';
import { readBooking } from './booking';

/** The insurer's HTML. The app relies only on the two inputs and the classes around them. */
const offer = (price: string, terms: string) => html`
<h2>Protect your trip</h2>
<p>One person in six changes a trip or loses one. Cover it from today until you are home again.</p>
<ul><li>Up to 100% back when you have to cancel</li><li>Doctors and hospitals abroad</li><li>Help at any hour</li></ul>
<label><input type="radio" name="insurance" id="insurance-offer-yes"> <b>Yes, protect my trip for ${price}</b></label>
<label><input type="radio" name="insurance" id="insurance-offer-no"> No, I travel at my own risk</label>
<div class="insurance-offer__notes notes">Read the <a href="${terms}">terms of the insurance</a>.</div>`;

/** Trips with an infant on a lap can't be insured. */
export const insurance: Operation = async ({ fields, context }) => {
	const booking = await readBooking(text(fields.tiny));
	const cost = record(fields.cost);
	const currency = text(cost.currency, 'USD');
	// An unknown booking gets the same answer as an infant on a lap: a successful response whose
	// status says that there are no products.
	if (!booking || booking.party.infantsLap > 0) {
		return { success: true, quote: { status: { code: 'NoProducts' } } };
	}
	// The price is 6.5% of the expected cost, so 400 gives 26. It stays in the currency of the
	// request and nothing is converted.
	const totalPrice = toCents(number(cost.expected) * 0.065);
	const price = new Intl.NumberFormat('en', { style: 'currency', currency }).format(totalPrice);
	// Resolving the path against the request makes the link absolute, on the host that the app
	// called.
	const terms = new URL('/partner/insurer/terms', context.req.url).href;
	return {
		success: true,
		quote: {
			status: { code: 'Success' },
			products: [{ id: 'TRIP-1', totalPrice }],
			transactionDetails: { reference: `${currency}-${totalPrice}` },
			locations: [{ output: String(await offer(price, terms)) }],
		},
	};
};

/** Available in every currency except yen. */
export const baggageService: Operation = ({ fields }) => {
	const currency = text(fields.currency, 'USD');
	// A currency without a known rate counts as one to the dollar. At a rate of 0.5, the cover of
	// 1000 becomes 500.
	const rate = rates[currency] ?? 1;
	const product = {
		ProductPrice: toCents(5.99 * rate),
		ProductCode: 'BAG-1000',
		CurrencyCode: currency,
		BagCoverage: Math.round(1000 * rate),
	};
	return { success: true, products: currency === 'JPY' ? [] : [product] };
};

/**
 * The insurer's style sheet from the web site. Each start of the app requests it under a new name.
 */
export const offerStyles = new Hono().get(
	'/:file{[0-9a-f]{32}\\.flights-book_desktop\\.css}',
	(context) => context.body(styles, 200, { 'Content-Type': 'text/css' }),
);

/**
 * The route above reads this constant only when a request arrives, after the module has loaded.
 * Reading it while the route is being set up would throw, since it is initialized later.
 */
const styles = `
body { color: #22313f; font-family: Roboto, system-ui, sans-serif; line-height: 1.45; }
.insurance-offer__body { font-size: max(14px, 1em); }
h2 { font-size: 1.2em; margin: 0; padding-top: 16px; }
ul { padding-left: 1.2em; }
label { align-items: center; background: #fff; border: 1px solid #d5dde3; border-radius: 8px; display: flex; gap: 8px; margin: 8px 0; padding: 12px; }
.notes { color: #61727f; font-size: 0.85em; padding-bottom: 4px; }`;
