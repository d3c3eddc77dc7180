import type { ChargeSummaryInfo } from '../../model/ChargeSummaryInfo';

/** The trip and what it costs, row by row: a screen of its own, and a column of the checkout on tablets. */
export function ChargeSummary(_: ChargeSummaryInfo) {
	return null;
}
