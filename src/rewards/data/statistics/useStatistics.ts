/*
 * Joins one initial query with two independent loaders, for the periods of the charts and for the
 * pages of links. What a loader fetched last replaces its part of the initial reply, and stays if
 * a later request fails. The days, the window and the order already follow a running request,
 * while the rows remain those of the last result.
 */
import { useQuery } from '@tanstack/react-query';
import { useToday } from '@/contexts/useToday';
import { useRefreshOnFocus } from '@/navigation/navigation';
import type { ChartWindow } from '../../model/statistics/ChartWindow';
import { type SharedLinks, type SortKey, sortedBy } from '../../model/statistics/sharedLinks';
import { askUntilKnown } from '../askUntilKnown';
import { fetchCharts, fetchLinks, statisticsQuery } from './requests';
import { useLastLoaded } from './useLastLoaded';

/**
 * Page 1 of 0 keeps `showMore` and `sort` from asking before there are links.
 */
const noLinks: SharedLinks = { rows: [], page: 1, pageCount: 0 };

/** The results of the user's links, by day and by link. */
export function useStatistics() {
	const { data, isError, refetch } = useQuery({ ...statisticsQuery(useToday()), ...askUntilKnown });
	useRefreshOnFocus(() => {
		if (isError) refetch();
	});

	const charts = useLastLoaded(fetchCharts);
	const shownCharts = charts.loaded ?? data?.charts;
	const window = charts.asked ?? shownCharts?.window;

	const links = useLastLoaded(fetchLinks);
	const shownLinks = links.loaded ?? data?.links ?? noLinks;
	const order = (links.asked ?? shownLinks).order;

	return {
		/** US dollars. */
		income: data?.income ?? {},
		charts: {
			...shownCharts,
			/** The days that are shown or loading. */
			days: charts.asked ?? shownCharts?.days,
			window,
			isLoading: !shownCharts || charts.asked !== undefined,
			show: (next: ChartWindow) => charts.ask(next),
		},
		links: {
			...shownLinks,
			order,
			isLoading: links.asked !== undefined,
			/** Whether a new list is loading. */
			isReplaced: links.asked?.page === 1,
			showMore() {
				// Without the first check, a repeated call would cancel the running request and
				// start over.
				if (links.asked || shownLinks.page >= shownLinks.pageCount) return;
				links.ask({ rowsBefore: shownLinks.rows, page: shownLinks.page + 1, order });
			},
			/** Sorting by the same column again reverses the order. */
			sort(by: SortKey) {
				if (!window || shownLinks.pageCount === 0) return;
				// Rows in the old order can't be continued in the new one, so the list restarts at
				// page 1.
				links.ask({ rowsBefore: [], page: 1, order: sortedBy(by, order) });
			},
		},
	};
}

export type Statistics = ReturnType<typeof useStatistics>;
