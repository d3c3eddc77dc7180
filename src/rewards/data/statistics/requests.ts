import { queryOptions } from '@tanstack/react-query';
import { acceptReply } from '@/core/backend/ApiResponse';
import type { FormRecord } from '@/core/backend/encodeData';
import { Router } from '@/core/backend/Router';
import { numbersIn } from '@/core/backend/sentValues';
import type { ChartWindow } from '../../model/statistics/ChartWindow';
import {
	type ClicksChartRow,
	clicksRowsOf,
	type IncomeChartRow,
	incomeRowsOf,
	type SentCharts,
} from '../../model/statistics/chartRows';
import {
	readLinks,
	type SharedLinkStats,
	type SharedLinks,
	type SortOrder,
} from '../../model/statistics/sharedLinks';

interface RewardsStatsResponse extends SentCharts {
	/** US dollars earned `today`, in the last `week` and in the last `month`. */
	summary: { income?: unknown } | null;
	links: unknown;
}

/** Name of these requests in error reports. */
export const reportAs = 'RequestType.REWARDS_STATS';

async function request(params: FormRecord, signal: AbortSignal) {
	const reply = await Router.requestJSON<RewardsStatsResponse>(
		'REWARDS_STATS',
		{ tz: new Date().getTimezoneOffset(), ...params },
		signal,
	);
	return acceptReply(reply, { mustConfirm: !(reply.income || reply.clicks || reply.links) });
}

interface Charts {
	/**
	 * The requested days, from which the previous and next ones are calculated. Initially those of
	 * the rows.
	 */
	window: ChartWindow | undefined;
	/** The days in the reply, which has none before the user's first link. */
	days: Pick<ChartWindow, 'start' | 'end'> | undefined;
	income: IncomeChartRow[];
	clicks: ClicksChartRow[];
}

function readCharts(sent: SentCharts, asked?: ChartWindow): Charts {
	const [income, clicks] = [incomeRowsOf(sent), clicksRowsOf(sent)];
	const days: { date: string }[] = clicks.length > 0 ? clicks : income;
	const [start, end] = [days[0]?.date, days.at(-1)?.date];
	const sentDays = start && end ? { start, end } : undefined;
	return {
		window: asked ?? (sentDays && { ...sentDays, isWeekly: true }),
		days: sentDays ?? asked,
		income,
		clicks,
	};
}

export async function fetchCharts(window: ChartWindow, signal: AbortSignal): Promise<Charts> {
	const dates = { startDate: window.start, endDate: window.end };
	const [{ income }, { clicks }] = await Promise.all([
		request({ type: 'income', ...dates }, signal),
		request({ type: 'clicks', ...dates }, signal),
	]);
	return readCharts({ income, clicks }, window);
}

interface LinksRequest {
	/** The rows of earlier pages. */
	rowsBefore: readonly SharedLinkStats[];
	/** The first page is 1. */
	page: number;
	order: SortOrder | undefined;
}

export async function fetchLinks(
	{ rowsBefore, page, order }: LinksRequest,
	signal: AbortSignal,
): Promise<SharedLinks> {
	const { links } = await request(
		{
			linksPageNum: page,
			type: 'links',
			...(order && { linksSortBy: order.by, linksSortAsc: order.isAscending }),
		},
		signal,
	);
	const next = readLinks(links);
	return {
		rows: [...rowsBefore, ...next.rows],
		page: next.page ?? page,
		pageCount: next.pageCount,
		order,
	};
}

/**
 * The initial content of the screen: the last days, and the first links. Loaded each time that it
 * opens, and on each new day, since it contains the earnings of today.
 */
export const statisticsQuery = (today: string) =>
	queryOptions({
		queryKey: ['REWARDS_STATS', today],
		async queryFn({ signal }) {
			const reply = await request({}, signal);
			const links: SharedLinks = { ...readLinks(reply.links), page: 1 };
			return { income: numbersIn(reply.summary?.income), charts: readCharts(reply), links };
		},
		meta: { reportAs },
		gcTime: 0,
		staleTime: Number.POSITIVE_INFINITY,
	});
