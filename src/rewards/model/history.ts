import { fieldsOf, listOf, numberOf, numbersOf, textOf } from '@/core/backend/sentValues';

/** A booking that earned or used travel credit. Amounts are in US dollars. */
export interface AffiliateHistoryItem {
	/** "YYYY-MM-DD", as are the other dates. */
	date: string;
	dateFrom?: string;
	dateTo?: string;
	infoMain: string;
	/** Shown when there are no dates. */
	infoSub: string;
	cost?: number;
	/** One or two amounts; negative when spent. */
	credits: readonly number[];
}

/** Leaves out items without a date. */
export const readHistory = (sent: unknown): AffiliateHistoryItem[] =>
	listOf(sent).flatMap((entry) => {
		const item = fieldsOf(entry);
		const date = textOf(item.date);
		return date
			? [
					{
						date,
						dateFrom: textOf(item.dateFrom),
						dateTo: textOf(item.dateTo),
						infoMain: textOf(item.infoMain) ?? '',
						infoSub: textOf(item.infoSub) ?? '',
						cost: numberOf(item.cost),
						credits: numbersOf(item.credits),
					},
				]
			: [];
	});
