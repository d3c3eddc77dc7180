import type { LiveParam } from '@/navigation/LiveParam';
import type { DatePickerParams } from './model/DatePickerParams';
import type { LocationSuggestionsParams } from './model/LocationSuggestionsParams';
import type { SearchRouteParams } from './model/SearchRouteParams';

/** Routes that every tab stack holds, so that a search opens above whichever tab it began in. */
export type SearchRoutes = {
	Search: SearchRouteParams | undefined;
};

/** Small screens of the inner modal stack. */
export type SearchModalRoutes = {
	DatePicker: DatePickerParams;
	LocationSuggestions: LocationSuggestionsParams;
	HomeAirport: { onClose?: LiveParam<() => void> } | undefined;
};
