/*
 * Provides the calendar texts, resolved at load except for the return date prompt, which inserts
 * the chosen departure as supplied, without formatting it.
 */
import { Localization } from '../Localization';
import type { MessageValue } from '../MessageCatalog';

const { t } = Localization;

export const calendar = {
	headerTitle: t('calendar_header_title'),
	oneWay: t('calendar_one_way'),
	roundTrip: t('calendar_round_trip'),
	lineGraphPrices: t('calendar_line_graph_prices'),
	selectReturnDate: (departure: MessageValue) => t('calendar_select_return_date', { departure }),
	noResults: t('calendar_no_results'),
};
