/*
 * Builds the handlers for the fields of the flight form. A handler that edits a value opens a
 * picker with what the form holds at the time of the tap, and the picker's callback writes the
 * choice back through forms. Nothing is written if that callback is not called.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { showTravelersClassSelection } from '@/ui/travellers/TravelersClassSelection';
import type { SearchForms } from '../../data/form/SearchForms';
import { convertMetaTypeToSuggestion } from '../../model/places/pickedPlaces';
import { flightDatesOf } from '../../model/searches/flightSearch';
import { didTap } from '../didTap';
import { usePickers } from '../form/usePickers';

/** What a tap on each field of the flight form does. */
export function useFlightActions(forms: SearchForms) {
	const { pickPlace, pickDates } = usePickers();

	// The travellers field and the class field open the same selection and differ only in the tab
	// shown first.
	const chooseTravellers = (initialTab: 'travelers' | 'class') => {
		didTap('change_class_trav');
		const { passengers: held, fareClass } = forms.form.flight;
		showTravelersClassSelection({
			passengers: held,
			fareClass,
			initialTab,
			// When no class is passed, the default keeps the one that was held when the selection
			// opened.
			onDone(passengers, chosenClass = fareClass) {
				AnalyticsHelper.addEvent('class_trav_changed', 'Search', {
					passengers: JSON.stringify(passengers),
					fare_class: chosenClass,
				});
				// Both values go in as one change, so the form never holds the new passengers with
				// the old class.
				forms.changeFlight({ passengers, fareClass: chosenClass });
			},
		});
	};

	return {
		toggleMiles: () => forms.change({ flightSearchWithMiles: !forms.form.flightSearchWithMiles }),
		changeSource() {
			didTap('change_from', 'flight');
			pickPlace('source', (picked) => {
				// The conversion may give nothing for a picked item; the form then keeps its
				// present source.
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
			pickDates(flightDatesOf(forms.form.flight), (dates) => forms.changeDates(dates));
		},
		changePassengers: () => chooseTravellers('travelers'),
		changeFareClass: () => chooseTravellers('class'),
	};
}
