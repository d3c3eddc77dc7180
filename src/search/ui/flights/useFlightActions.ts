import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { getSuggestionAirportCodeOrSlug } from '@/core/places/FlightSuggestion';
import { showTravelersClassSelection } from '@/ui/travellers/showTravelersClassSelection';
import type { SearchForms } from '../../data/form/SearchForms';
import { convertMetaTypeToSuggestion } from '../../model/places/pickedPlaces';
import { didTap } from '../didTap';
import { usePickers } from '../form/usePickers';

const { ONE_WAY, ROUND_TRIP } = DatePickerSelectionType;

/** What a tap on each field of the flight form does. */
export function useFlightActions(forms: SearchForms) {
	const { pickPlace, pickDates } = usePickers();

	const chooseTravellers = (initialTab: 'travelers' | 'class') => {
		didTap('change_class_trav');
		const { flightsPassengers, fareClass } = forms.form;
		showTravelersClassSelection({
			passengers: flightsPassengers,
			fareClass,
			initialTab,
			onDone(passengers, chosenClass = fareClass) {
				AnalyticsHelper.addEvent('class_trav_changed', 'Search', {
					passengers: JSON.stringify(passengers),
					fare_class: chosenClass,
				});
				forms.change({ flightsPassengers: passengers, fareClass: chosenClass });
			},
		});
	};

	return {
		toggleMiles: () => forms.change({ flightSearchWithMiles: !forms.form.flightSearchWithMiles }),
		changeSource() {
			didTap('change_from', 'flight');
			pickPlace('source', (picked) => {
				const place = convertMetaTypeToSuggestion(picked);
				if (place) forms.changeFlightSource(place);
			});
		},
		changeDestination() {
			didTap('change_destination', 'flight');
			pickPlace('destination', (picked) => {
				const place = convertMetaTypeToSuggestion(picked);
				if (place) forms.changeFlightDestination(place);
			});
		},
		flipAirports() {
			didTap('flip_airports');
			forms.flipAirports();
		},
		changeDates() {
			didTap('change_dates', 'flight');
			const { source, destination, flightsFromDate, flightsToDate, flightsPassengers } = forms.form;
			pickDates(
				{
					viewType: SuggestionsViewType.FLIGHTS,
					type: flightsToDate ? ROUND_TRIP : ONE_WAY,
					fromDate: flightsFromDate,
					toDate: flightsToDate,
					fromAirportCode: source && getSuggestionAirportCodeOrSlug(source),
					toAirportCode: destination && getSuggestionAirportCodeOrSlug(destination),
					passengers: flightsPassengers,
				},
				(dates) => forms.changeDates(dates),
			);
		},
		changePassengers: () => chooseTravellers('travelers'),
		changeFareClass: () => chooseTravellers('class'),
	};
}
