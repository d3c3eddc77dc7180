/**
 * Texts for choosing travel dates. The prompt for the return date starts with the departure
 * already chosen. The capitals are part of the texts, so translations decide on their own.
 */
export const calendar = {
	calendar_header_title: 'Calendar',
	calendar_one_way: 'One-Way',
	calendar_round_trip: 'Round Trip',
	calendar_line_graph_prices: 'LINE GRAPH PRICES ARE NOT REAL-TIME',
	calendar_select_return_date: '{{departure}} - RETURN DATE',
	calendar_no_results: 'No results',
} as const;
