/*
 * Picks the form for the selected view type and hands it the shared forms; the airport goes to
 * flights and hotels, not to cars. Cars depend on two configuration values: the first decides
 * whether anything is drawn, the second whether that is a full form or just a button to a site.
 */
import { Config } from '@/core/config/Config';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import type { AirportInfo } from '@/core/location/LocationValue';
import type { SearchForms } from '../data/form/SearchForms';
import { CarSiteButton } from './cars/CarSiteButton';
import { SearchCarsForm } from './cars/SearchCarsForm';
import { SearchFlightForm } from './flights/SearchFlightForm';
import { SearchHotelForm } from './hotels/SearchHotelForm';

type Props = {
	viewType: SuggestionsViewType;
	forms: SearchForms;
	nearestAirport?: AirportInfo;
};

export function SearchFormOfType({ viewType, forms, nearestAirport }: Props) {
	switch (viewType) {
		case SuggestionsViewType.FLIGHTS:
			return <SearchFlightForm forms={forms} nearestAirport={nearestAirport} />;
		case SuggestionsViewType.HOTELS:
			return <SearchHotelForm forms={forms} nearestAirport={nearestAirport} />;
		case SuggestionsViewType.CARS:
			// These are plain reads during a render, not subscriptions, so a changed value shows
			// once something else renders this component again.
			if (!Config.getBooleanValue('isCarsSearchEnabled')) return null;
			return Config.getBooleanValue('isShowCarRentalAutocompleteEnabled') ? (
				<SearchCarsForm forms={forms} />
			) : (
				<CarSiteButton />
			);
	}
}
