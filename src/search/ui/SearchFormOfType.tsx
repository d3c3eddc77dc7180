import { Config } from '@/core/config/Config';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { AirportInfo } from '@/core/location/LocationValue';
import type { SearchForms } from '../data/form/SearchForms';
import { CarSiteButton } from './cars/CarSiteButton';
import { SearchCarsForm } from './cars/SearchCarsForm';
import type { useCarStarts } from './cars/useCarStarts';
import { SearchFlightForm } from './flights/SearchFlightForm';
import type { useFlightStarts } from './flights/useFlightStarts';
import { SearchHotelForm } from './hotels/SearchHotelForm';
import type { useHotelStarts } from './hotels/useHotelStarts';

type Props = {
	viewType: SuggestionsViewType;
	forms: SearchForms;
	nearestAirport?: AirportInfo;
	starts: {
		flights: ReturnType<typeof useFlightStarts>;
		hotels: ReturnType<typeof useHotelStarts>;
		cars: ReturnType<typeof useCarStarts>;
	};
};

export function SearchFormOfType({ viewType, starts, ...shared }: Props) {
	switch (viewType) {
		case SuggestionsViewType.FLIGHTS:
			return <SearchFlightForm {...shared} onSearch={starts.flights.search} />;
		case SuggestionsViewType.HOTELS:
			return <SearchHotelForm {...shared} onSearch={starts.hotels.search} />;
		case SuggestionsViewType.CARS:
			if (!Config.getBooleanValue('isCarsSearchEnabled')) return null;
			return Config.getBooleanValue('isShowCarRentalAutocompleteEnabled') ? (
				<SearchCarsForm forms={shared.forms} onSearch={starts.cars.search} />
			) : (
				<CarSiteButton onPress={starts.cars.openPartnerSite} />
			);
	}
}
