import { fieldsOf, listOf, numberOf, textOf } from '@/core/backend/sentValues';

/** What a rental costs, in US dollars. */
export interface RentalPrice {
	total: number;
	/** Due when the car is picked up. */
	pay_later?: number;
	/** How many days are charged at `rate`, the price of one. */
	days?: number;
	rate?: number;
	extra_hours?: number;
	extra_hours_rate?: number;
	/** Taxes and fees in all. */
	fees?: number;
	/** Absent where nobody says what they are for. */
	fees_breakdown?: readonly Fee[];
}

export interface Fee {
	title: string;
	total: number;
}

export function readRentalPrice(sent: unknown): RentalPrice {
	const { fees_breakdown, ...price } = fieldsOf(sent);
	return {
		total: numberOf(price.total) ?? 0,
		pay_later: numberOf(price.pay_later),
		days: numberOf(price.days),
		rate: numberOf(price.rate),
		extra_hours: numberOf(price.extra_hours),
		extra_hours_rate: numberOf(price.extra_hours_rate),
		fees: numberOf(price.fees),
		fees_breakdown: Array.isArray(fees_breakdown) ? readFees(fees_breakdown) : undefined,
	};
}

const readFees = (sent: unknown) =>
	listOf(sent).flatMap((fee) => {
		const fields = fieldsOf(fee);
		const [title, total] = [textOf(fields.title), numberOf(fields.total)];
		return title && total !== undefined ? { title, total } : [];
	});
