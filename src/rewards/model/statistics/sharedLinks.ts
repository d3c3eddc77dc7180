import { fieldsOf, flagOf, listOf, numberOf, textOf } from '@/core/backend/sentValues';

/** The results of one shared link, in US dollars. */
export interface SharedLinkStats {
	link: {
		main: string;
		/** Shown when there are no dates. */
		sub: string;
		/** Without "https://". */
		url: string;
		dateFrom?: string;
		dateTo?: string;
		expired: boolean;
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

/** The links loaded so far. */
export interface SharedLinks {
	rows: readonly SharedLinkStats[];
	/** The last page loaded, and the number of pages. */
	page: number;
	pageCount: number;
	/** Undefined for the backend's initial order. */
	order?: SortOrder;
}

/** A page of links, without those that have no URL, which the backend no longer knows. */
export function readLinks(sent: unknown) {
	const { data, pageNum, numPages } = fieldsOf(sent);
	const rows = listOf(data).flatMap((entry): SharedLinkStats[] => {
		const row = fieldsOf(entry);
		const link = fieldsOf(row.link);
		const url = textOf(link.url);
		if (!url) return [];
		return [
			{
				link: {
					main: textOf(link.main) ?? '',
					sub: textOf(link.sub) ?? '',
					url,
					dateFrom: textOf(link.dateFrom),
					dateTo: textOf(link.dateTo),
					expired: flagOf(link.expired) ?? false,
				},
				clicks: numberOf(row.clicks) ?? 0,
				income: numberOf(row.income) ?? 0,
				conversion: numberOf(row.conversion) ?? 0,
			},
		];
	});
	return { rows, page: numberOf(pageNum), pageCount: numberOf(numPages) ?? 0 };
}
