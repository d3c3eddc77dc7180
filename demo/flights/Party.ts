import { type Fields, number, record, text } from '../fields';

/** Who flies, and in which class. */
export interface Party {
	adults: number;
	children: number;
	infantsLap: number;
	infantsSeat: number;
	fareClass: string;
}

const fareClasses: Record<string, number> = {
	'basic-economy': 0.88,
	economy: 1,
	premium: 1.55,
	business: 3.1,
	first: 4.6,
};

/** As searches send it. */
export function partyOf(fields: Fields): Party {
	const counts = record(fields.counts);
	return {
		adults: number(counts.adults, 1),
		children: number(counts.children),
		infantsLap: number(counts.infants_lap),
		infantsSeat: number(counts.infants_seat),
		fareClass: text(fields.fare_class, 'economy'),
	};
}

/** What all of them pay together, against one adult in economy. */
export const priceFactor = ({ adults, children, infantsLap, infantsSeat, fareClass }: Party) =>
	(adults + (children + infantsSeat) * 0.8 + infantsLap * 0.1) * (fareClasses[fareClass] ?? 1);
