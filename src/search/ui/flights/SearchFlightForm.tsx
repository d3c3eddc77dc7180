/*
 * Draws the flight search form from the store in forms and hands each tap to an action or to the
 * search. The form is read with useStore, and the hooks for actions and search receive the same
 * forms, so a change they write there comes back as a new drawing. No field holds a value of its
 * own. The search button gets its handler only once both places are chosen.
 */
import { View } from 'react-native';
import { useStore } from 'zustand';
import { Config } from '@/core/config/Config';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { AirportInfo } from '@/core/location/LocationValue';
import { FareClassName } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import {
	type FlightSuggestion,
	isAnywhere,
	printableSuggestionTitle,
} from '@/core/places/FlightSuggestion';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { useTheme } from '@/ui/theme/theme';
import type { SearchForms } from '../../data/form/SearchForms';
import { AnimatedSearchFormWrapper } from '../form/AnimatedSearchFormWrapper';
import { FormField } from '../form/FormField';
import { getFormStyles } from '../form/getFormStyles';
import { SearchButton } from '../form/SearchButton';
import { MilesSwitch } from './MilesSwitch';
import { SwapButton } from './SwapButton';
import { useFlightActions } from './useFlightActions';
import { useFlightSearch } from './useFlightSearch';

/**
 * While nearestAirport is absent, neither place is marked as the user's location.
 */
type Props = { forms: SearchForms; nearestAirport?: AirportInfo };

/**
 * Read once, when the module loads, and not again for each drawing.
 */
const texts = LocalizedStrings.suggestions;

/** Where to, when, and for whom. A search without a return date goes one way. */
export function SearchFlightForm({ forms, nearestAirport }: Props) {
	// Calls to hooks stay at the top, before any condition, because React needs them in the same
	// order on each render.
	const styles = getFormStyles(useTheme());
	const actions = useFlightActions(forms);
	const { search } = useFlightSearch(forms);
	// Without a selector, this follows the whole store, so a change to any part of it draws the
	// form again, not just one to form.flight.
	const form = useStore(forms.store);
	const { srcSuggestion, dstSuggestion, departureDate, returnDate, passengers, fareClass } =
		form.flight;
	// The check for undefined has to come first, as reading src would throw without an airport.
	// Shortening it to nearestAirport?.src would mark an empty field while the airport is unknown,
	// because undefined equals undefined. With src "PRG", a place with the code "PRG" matches and
	// an empty place does not.
	const isHere = (place?: FlightSuggestion) =>
		nearestAirport !== undefined && nearestAirport.src === place?.code;
	// Missing values steer the fields: an empty place gives an undefined text, so FormField shows
	// its label instead. Swapping is withheld when the destination is "anywhere", which would
	// otherwise become the place to start from; an empty destination still allows it. The fare
	// class and its divider are switched on together, so that no divider is left without a
	// neighbour.
	return (
		<View style={styles.form}>
			{form.hasMilesSite && (
				<AnimatedSearchFormWrapper>
					<MilesSwitch onChange={actions.toggleMiles} value={form.flightSearchWithMiles} />
				</AnimatedSearchFormWrapper>
			)}
			<AnimatedSearchFormWrapper style={styles.box}>
				<FormField
					isHere={isHere(srcSuggestion)}
					label={texts.flightsTopTextFieldPlaceholder}
					onPress={actions.changeSource}
					style={styles.oneShare}
					testID={TestIDGenerator.Search.source}
					text={srcSuggestion && printableSuggestionTitle(srcSuggestion)}
				/>
				<SwapButton
					onPress={dstSuggestion && isAnywhere(dstSuggestion) ? undefined : actions.flipAirports}
				/>
				<FormField
					isHere={isHere(dstSuggestion)}
					label={texts.flightsBottomTextFieldPlaceholder}
					onPress={actions.changeDestination}
					style={styles.oneShare}
					testID={TestIDGenerator.Search.destination}
					text={dstSuggestion && printableSuggestionTitle(dstSuggestion)}
				/>
			</AnimatedSearchFormWrapper>
			<AnimatedSearchFormWrapper style={[styles.row, styles.wrapping]}>
				<View style={[styles.box, styles.growing]}>
					<FormField
						label={texts.selectDates}
						onPress={actions.changeDates}
						picture={Images.search.calendar}
						text={DateFormatter.suggestionsFormat(departureDate, returnDate)}
					/>
				</View>
				<View style={[styles.box, styles.growing, styles.shrinking]}>
					<FormField
						label={texts.modal.travelers}
						onPress={actions.changePassengers}
						picture={Images.suggestions.user}
						style={styles.compact}
						text={String(Passengers.getTotalPassengersNumber(passengers))}
					/>
					{Config.getBooleanValue('isFareClassSelectionEnabled') && (
						<>
							<View style={styles.divider} />
							<FormField
								label={texts.modal.class}
								onPress={actions.changeFareClass}
								picture={Images.suggestions.seat}
								style={[styles.compact, styles.shrinking]}
								text={FareClassName(fareClass)}
							/>
						</>
					)}
				</View>
			</AnimatedSearchFormWrapper>
			<SearchButton
				onPress={srcSuggestion && dstSuggestion && search}
				title={LocalizedStrings.search.button.searchFlights}
			/>
		</View>
	);
}
