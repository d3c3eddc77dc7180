import { rates, toCents } from '../data/currencies';
import { seeded } from '../data/seeded';
import { type Fields, number, record, text } from '../fields';
import type { Booking } from './booking';
import { fareClassOf } from './fares';
import { firstLeg, keyOf } from './Journey';

const euroCountries = 'AT BE DE ES FI FR GR HR IE IT LU MT NL PT SK'.split(' ');

/** Airlines charge in the currency of the country where the trip starts. */
function currencyOf({ there }: Booking) {
	const { countryCode } = firstLeg(there.journey).from;
	const own = { CA: 'CAD', GB: 'GBP', JP: 'JPY', CH: 'CHF' }[countryCode];
	const currency_code = own ?? (euroCountries.includes(countryCode) ? 'EUR' : 'USD');
	return { currency_code, rate: rates[currency_code] ?? 1 };
}

/**
 * What a booking costs. To test changed prices, children get a discount on the quoted price, and
 * for three adults the price has risen since.
 */
export function chargesOf(booking: Booking, hasRisen = false) {
	const { party, price, there } = booking;
	const currency = currencyOf(booking);
	const inCurrency = (dollars: number) => toCents(dollars * currency.rate);
	const cost = inCurrency((price / 100) * (hasRisen ? 1.1 : 1));
	const change = party.adults > 2 ? -12 : party.children > 0 ? 24 : 0;

	const seatsExtra = seeded('upsell', keyOf(there.journey)).whole(18, 45);
	const fare = (fare_class: string, dollars: number, isProtected: boolean) => ({
		fare_class,
		name: '',
		upsell_per_person: inCurrency(dollars),
		fee: { amount: inCurrency(dollars > 0 ? 9.99 : 7.99), display: '' },
		price_protection_available: isProtected,
	});
	const isEconomy = party.fareClass.endsWith('economy');
	return {
		fareClass: isEconomy ? 'basic-economy' : party.fareClass,
		chargeData: {
			cost,
			quote: toCents(cost + inCurrency(change)),
			currency,
			numAdults: party.adults,
			numChildren: party.children,
			numInfantsLap: party.infantsLap,
			numInfantsSeat: party.infantsSeat,
		},
		fares: isEconomy
			? [
					fare('basic-economy', 0, false),
					fare('economy', seatsExtra, true),
					fare('premium', seatsExtra * 3.5, true),
				]
			: [fare(party.fareClass, 0, true)],
	};
}

/** The price of the tickets in the chosen class, if it differs from what the app expects. */
export function otherPrice(charges: ReturnType<typeof chargesOf>, cost: Fields) {
	const { chargeData, fares } = charges;
	const fare = fares.find(({ fare_class }) => fare_class === text(cost.fare_class));
	const seats = chargeData.numAdults + chargeData.numChildren + chargeData.numInfantsSeat;
	const subtotal = toCents(chargeData.cost + (fare?.upsell_per_person ?? 0) * seats);
	return subtotal === number(cost.expected) ? undefined : subtotal;
}

/** The order as the list of bookings shows it: in US dollars, with the fee and the chosen extras. */
export function orderOf({ chargeData }: ReturnType<typeof chargesOf>, fields: Fields) {
	const cost = record(fields.cost);
	const extras = [fields.insurance, fields.baggage_service]
		.map(record)
		.filter(({ selected }) => text(selected) === 'true');
	const amounts = [cost.expected, record(cost.fee).amount, ...extras.map((extra) => extra.cost)];
	const total = amounts.reduce((sum, amount) => sum + number(amount), 0);
	return { fareClass: fareClassOf(cost.fare_class), total: total / chargeData.currency.rate };
}
