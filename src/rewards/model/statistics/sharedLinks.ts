/** The results of one shared link, in US dollars. */
export interface SharedLinkStats {
	link: {
		main: string;
		/** Shown when there are no dates. */
		sub: string;
		/** Without "https://". */
		url: string;
		dateFrom?: string | null;
		dateTo?: string | null;
		expired?: boolean | null;
	};
	clicks: number;
	income: number;
	/** US dollars per click. */
	conversion: number;
}

export type SortKey = 'numClicks' | 'earnings' | 'earningsPerClick';

export interface SortOrder {
	by: SortKey;
	isAscending: boolean;
}

/** Sorts a new column in descending order first. */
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

/** The links loaded so far. */
export interface SharedLinks {
	rows: readonly SharedLinkStats[];
	/** The last page loaded, and the number of pages. */
	page: number;
	pageCount: number;
	/** Undefined for the backend's initial order. */
	order?: SortOrder;
}

/** Leaves out links without a URL, which the backend no longer knows. */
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
