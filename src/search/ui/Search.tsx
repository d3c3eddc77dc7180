/*
 * Assembles the search screen around a single SearchForms object that lives as long as the screen,
 * so switching between flights, hotels and cars doesn't create new forms. Route params and the
 * user's airport flow into that object through effects, while the form components and the handlers
 * of taps work on the same object. The view type is kept apart from the forms and decides both
 * which form is drawn and what the recent searches are asked to show.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocationContext } from '@/contexts/location';
import { useSwitch } from '@/contexts/useSwitch';
import { useTopic } from '@/contexts/useTopic';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { EVENTS_FEATURES_DID_CHANGE } from '@/core/constants/topics';
import type { AirportInfo } from '@/core/location/LocationValue';
import type { PickedSearch } from '@/core/searches/SuggestionProps';
import { useDateRenewal } from '@/navigation/useDateRenewal';
import { Roles, themedStyle, useTheme } from '@/ui/theme/theme';
import { SearchForms } from '../data/form/SearchForms';
import type { SearchRouteParams, SearchRoutes } from '../routes';
import { useCarSearch } from './form/carActions';
import { useFlightActions, useFlightSearch } from './form/flightActions';
import { useHotelSearch } from './form/hotelActions';
import { CarSiteButton, SearchCarsForm } from './form/SearchCarsForm';
import { SearchFlightForm } from './form/SearchFlightForm';
import { SearchHotelForm } from './form/SearchHotelForm';
import { RecentSearches } from './RecentSearches';
import { SearchTypes, useViewType } from './SearchTypes';

type Props = { route: RouteProp<SearchRoutes, 'Search'> };

/** The search screen: a form, and recent searches below it. */
export function Search({ route: { params } }: Props) {
	const styles = getStyles(useTheme());
	// The airport from the location context wins. The one in the route fills in while the context
	// has none.
	const airport = useLocationContext()?.airport ?? params?.nearestAirport;
	const [viewType, setViewType] = useViewType(params?.viewType);
	const forms = useSearchForms(params, airport);
	const searchAgain = useSearchAgain(forms);

	const { changeDestination } = useFlightActions(forms);
	// As an effect event this runs the latest changeDestination without being a dependency. Listed
	// as one, a function made anew on a render would ask for the destination again.
	const askForDestination = useEffectEvent(changeDestination);
	const asksForDestination = params?.showDestinationPicker;
	useEffect(() => {
		// The test is for undefined and not for truth, so a value of false asks too. The effect
		// runs again when the value changes, not when the same value comes back.
		if (asksForDestination !== undefined) askForDestination();
	}, [asksForDestination]);

	return (
		<View style={styles.screen}>
			<View style={styles.column}>
				<SearchTypes onSelect={setViewType} selected={viewType} />
				<RecentSearches currentLocation={airport} onSuggestionTap={searchAgain} viewType={viewType}>
					<SearchFormOfType forms={forms} nearestAirport={airport} viewType={viewType} />
				</RecentSearches>
			</View>
		</View>
	);
}

type FormProps = {
	viewType: SuggestionsViewType;
	forms: SearchForms;
	nearestAirport?: AirportInfo;
};

function SearchFormOfType({ viewType, forms, nearestAirport }: FormProps) {
	// Both switches are read before the view type is looked at, because hooks must run in the same
	// order on every render.
	const hasCars = useSwitch('isCarsSearchEnabled');
	const hasCarsForm = useSwitch('isShowCarRentalAutocompleteEnabled');
	switch (viewType) {
		case SuggestionsViewType.FLIGHTS:
			return <SearchFlightForm forms={forms} nearestAirport={nearestAirport} />;
		case SuggestionsViewType.HOTELS:
			return <SearchHotelForm forms={forms} nearestAirport={nearestAirport} />;
		case SuggestionsViewType.CARS:
			if (!hasCars) return null;
			return hasCarsForm ? <SearchCarsForm forms={forms} /> : <CarSiteButton />;
	}
}

/**
 * Keeps the forms while the screen is open, and updates them from the route and the user's
 * location.
 */
export function useSearchForms(params?: SearchRouteParams, airport?: AirportInfo): SearchForms {
	// The initializer runs for the first render, so later params don't create new forms. They
	// arrive through followRoute below.
	const [forms] = useState(() => new SearchForms(params));
	useEffect(() => () => forms.close(), [forms]);
	// This also runs after the first render, with the params that the constructor has already had.
	useEffect(() => forms.followRoute(params), [forms, params]);
	useEffect(() => {
		if (airport) forms.takeLocation(airport);
	}, [forms, airport]);
	// Takes in the features as they are on opening; the topic below covers changes after that.
	useEffect(() => forms.followFeatures(), [forms]);
	useTopic(EVENTS_FEATURES_DID_CHANGE, () => forms.followFeatures());
	useDateRenewal(() => forms.renewPastDates());
	return forms;
}

/** Handles taps on the searches below the form. */
function useSearchAgain(forms: SearchForms) {
	const flights = useFlightSearch(forms);
	const hotels = useHotelSearch(forms);
	const cars = useCarSearch(forms);
	return ({ type, meta }: PickedSearch) => {
		// Checking the type narrows meta too, so each handler gets the details that belong to its
		// kind of search.
		switch (type) {
			case 'flight':
				return flights.repeat(meta);
			case 'favorite':
				return flights.openTracked(meta);
			case 'hotel':
				return hotels.repeat(meta);
			case 'nearest':
				return hotels.searchForTonight(meta);
			case 'car':
				return cars.repeat(meta);
		}
	};
}

const getStyles = themedStyle(Roles, ({ plainPage: backgroundColor }) =>
	StyleSheet.create({
		screen: { alignItems: 'center', backgroundColor, flex: 1 },
		column: { flex: 1, maxWidth: 600, width: '100%' },
	}),
);
