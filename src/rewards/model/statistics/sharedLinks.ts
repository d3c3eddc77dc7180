/** What one shared link has brought, in US dollars. */
export interface SharedLinkStats {
	link: {
		main: string;
		/** Stands where there are no dates. */
		sub: string;
		/** Without its scheme. */
		url: string;
		dateFrom?: string | null;
		dateTo?: string | null;
		expired?: boolean | null;
	};
	clicks: number;
	income: number;
	/** Earned per click. */
	conversion: number;
}

export type SortKey = 'numClicks' | 'earnings' | 'earningsPerClick';

export interface SortOrder {
	by: SortKey;
	isAscending: boolean;
}

/** A column that wasn't in order yet begins with the highest. */
export const sortedBy = (by: SortKey, before?: SortOrder): SortOrder => ({
	by,
	isAscending: before?.by === by && !before.isAscending,
});

type Nullable<Fields> = { [Name in keyof Fields]?: Fields[Name] | null };

type SentLink = Nullable<Omit<SharedLinkStats, 'link'>> & {
	link?: Nullable<SharedLinkStats['link']> | null;
};

export interface SentLinks {
	data?: readonly (SentLink | null)[] | null;
	numPages?: number | null;
	pageNum?: number | null;
}

/** The links read so far. */
export interface SharedLinks {
	rows: readonly SharedLinkStats[];
	/** Of the last one read, and how many there are. */
	page: number;
	pageCount: number;
	/** At first that of the backend. */
	order?: SortOrder;
}

/** One that is no longer known has no address, and isn't listed. */
export const readLinks = (sent: SentLinks | null | undefined): SharedLinkStats[] =>
	(sent?.data ?? []).flatMap((row) =>
		row?.link?.url
			? [
					{
						link: {
							...row.link,
							main: row.link.main ?? '',
							sub: row.link.sub ?? '',
							url: row.link.url,
						},
						clicks: row.clicks ?? 0,
						income: row.income ?? 0,
						conversion: row.conversion ?? 0,
					},
				]
			: [],
	);
