/** A booking that has earned travel credit, or was paid with it. Amounts are in US dollars. */
export interface AffiliateHistoryItem {
	/** "YYYY-MM-DD", as the others. */
	date: string;
	dateFrom?: string | null;
	dateTo?: string | null;
	infoMain: string;
	/** Stands where there are no dates. */
	infoSub: string;
	/** A decimal number. */
	cost?: string | null;
	/** One or two; what was spent is below 0. */
	credits: readonly number[];
}

export type SentHistory = readonly (Partial<AffiliateHistoryItem> | null)[];

/** What has no day can't be listed. */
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
