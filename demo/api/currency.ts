/*
 * Looks up how many units of a currency one US dollar buys, with USD as the default. The full
 * table is added only on request.
 */
import { text } from '../fields';
import type { Operation } from '../Operation';

/** Units for one US dollar. */
const rates: Readonly<Record<string, number>> = {
	USD: 1,
	EUR: 0.92,
	GBP: 0.79,
	CAD: 1.37,
	AUD: 1.52,
	NZD: 1.66,
	JPY: 151.2,
	CNY: 7.24,
	KRW: 1372,
	INR: 83.4,
	SGD: 1.35,
	HKD: 7.82,
	THB: 36.1,
	IDR: 16150,
	PHP: 57.6,
	VND: 25400,
	CHF: 0.89,
	SEK: 10.6,
	NOK: 10.8,
	DKK: 6.87,
	PLN: 3.96,
	CZK: 23.2,
	HUF: 362,
	RON: 4.58,
	BGN: 1.8,
	TRY: 32.3,
	UAH: 39.8,
	ILS: 3.71,
	AED: 3.67,
	ZAR: 18.5,
	MXN: 17.1,
	BRL: 5.17,
	ARS: 905,
	CLP: 932,
	COP: 3890,
};

export const GET: Operation = ({ fields }) => {
	// An unknown currency gives undefined, which turns `success` to false below instead of raising
	// an error.
	const rate = rates[text(fields.rate_for, 'USD')];
	const alternates = Object.entries(rates).map(([currency, one]) => ({ currency, rate: one }));
	return {
		success: rate !== undefined,
		rate,
		...(fields.include_alternates === 'true' && { alternates }),
	};
};
