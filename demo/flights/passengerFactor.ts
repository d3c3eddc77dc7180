import { type Fields, number, record, text } from '../fields';

const fareClasses: Record<string, number> = {
	'basic-economy': 0.88,
	economy: 1,
	premium: 1.55,
	business: 3.1,
	first: 4.6,
};

/** What all passengers pay together in the chosen class, against one adult in economy. */
export function passengerFactor(fields: Fields) {
	const counts = record(fields.counts);
	const seats = number(counts.children) + number(counts.infants_seat);
	const people = number(counts.adults, 1) + seats * 0.8 + number(counts.infants_lap) * 0.1;
	return people * (fareClasses[text(fields.fare_class)] ?? 1);
}
