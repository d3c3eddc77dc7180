/** A booking that earned or used travel credit. Amounts are in US dollars. */
export interface AffiliateHistoryItem {
	/** "YYYY-MM-DD", as are the other dates. */
	date: string;
	dateFrom?: string | null;
	dateTo?: string | null;
	infoMain: string;
	/** Shown when there are no dates. */
	infoSub: string;
	/** A decimal number. */
	cost?: string | null;
	/** One or two amounts; negative when spent. */
	credits: readonly number[];
}

export type SentHistory = readonly (Partial<AffiliateHistoryItem> | null)[];

/** Leaves out items without a date. */
export const readHistory = (sent: SentHistory | null | undefined): AffiliateHistoryItem[] =>
	(sent ?? []).flatMap((item) =>
		item && typeof item.date === 'string'
			? [
					{
						...item,
						date: item.date,
						infoMain: item.infoMain ?? '',
						infoSub: item.infoSub ?? '',
						credits: item.credits ?? [],
					},
				]
			: [],
	);
