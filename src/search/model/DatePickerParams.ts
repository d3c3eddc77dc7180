import type { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import type { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import type { LiveParam } from '@/navigation/LiveParam';

/** "YYYY-MM-DD"; one way has no `toDate`. */
export type PickedDates = { fromDate: string; toDate?: string };

/** What opens the date picker. */
export type DatePickerParams = {
	/** Only flights show prices and can go one way. */
	viewType: SuggestionsViewType;
	type: DatePickerSelectionType;
	fromDate?: string;
	toDate?: string | null;
	/** The places whose prices are shown: the code of an airport, the slug of any other. */
	fromAirportCode?: string;
	toAirportCode?: string;
	passengers?: PassengerCounts;
	/** "Search" unless given. */
	searchButtonTitle?: string;
	/** Called when the picker has closed. */
	didTapSearchButton: LiveParam<(dates: PickedDates) => void>;
};
