import { fieldsOf, isMissing, listOf, numberOf, textOf } from '@/core/backend/sentValues';

/** The price of a rental, in US dollars. */
export interface RentalPrice {
	total: number;
	/** Due at pick-up. */
	pay_later?: number;
	/** The number of days charged at `rate`, the price per day. */
	days?: number;
	rate?: number;
	extra_hours?: number;
	extra_hours_rate?: number;
	/** The total of taxes and fees. */
	fees?: number;
	/** Absent if the individual fees are unknown. */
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
		fees_breakdown: isMissing(fees_breakdown) ? undefined : readFees(fees_breakdown),
	};
}

const readFees = (sent: unknown) =>
	listOf(sent).flatMap((fee) => {
		const fields = fieldsOf(fee);
		const [title, total] = [textOf(fields.title), numberOf(fields.total)];
		return title && total !== undefined ? { title, total } : [];
	});
