import { queryOptions, useQuery } from '@tanstack/react-query';
import { Router } from '@/core/backend/Router';

/** Statistics about hidden-city trips in the last 12 months. */
interface InsightsSummary {
	total_travelers: number;
	/** 0.997 means 99.7 %. */
	success_rate: number;
}

const insightsOptions = queryOptions({
	queryKey: ['INSIGHTS'],
	initialData: { total_travelers: 298_967, success_rate: 0.997 },
	async queryFn({ signal }): Promise<InsightsSummary> {
		const { total_travelers, success_rate } = await Router.requestJSON<InsightsSummary>(
			'INSIGHTS',
			{ format: 'summary' },
			signal,
		);
		if (typeof total_travelers !== 'number' || typeof success_rate !== 'number') {
			throw new Error('Invalid response from insights API');
		}
		return { total_travelers, success_rate };
	},
	meta: { reportAs: 'RequestType.INSIGHTS' },
});

/** Always has data: built-in figures until the latest ones have loaded. */
export const useInsights = () => useQuery(insightsOptions).data;
