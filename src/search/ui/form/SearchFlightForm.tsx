/*
 * Draws the flight search form in a card, with the swap button and the miles switch as private
 * components of the module. Values come from the store in forms, and taps go to the hooks that
 * share it, so an edit returns as a new drawing. While it is drawn, the form also names the
 * screens that a search may lead to, and the first of these follows the chosen destination.
 * Without both places, the search button has no handler and is disabled.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { useSwitch } from '@/contexts/useSwitch';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { AirportInfo } from '@/core/location/LocationValue';
import { nextPermissionScreen } from '@/core/notifications/askForPushPermission';
import { FareClassName } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import {
	type FlightSuggestion,
	isAnywhere,
	printableSuggestionTitle,
} from '@/core/places/FlightSuggestion';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useNextScreen } from '@/navigation/useNextScreen';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, useTheme } from '@/ui/theme/theme';
import type { SearchForms } from '../../data/form/SearchForms';
import { AnimatedSearchFormWrapper, FormField, FormSwitch, SearchButton } from './FormFields';
import { useFlightActions, useFlightSearch } from './flightActions';
import { formIconTint, getFormStyles } from './getFormStyles';

/**
 * nearestAirport may be missing; the form works without it and then shows no location icon.
 */
type Props = { forms: SearchForms; nearestAirport?: AirportInfo };

/**
 * Shared by the form and SwapButton, and read once when the module loads.
 */
const texts = LocalizedStrings.suggestions;

/** Without a return date, the search is one way. */
export function SearchFlightForm({ forms, nearestAirport }: Props) {
	// Hides the module's own styles inside this function: here the name means the themed form
	// styles, while SwapButton and MilesSwitch use the sheet at the end of the module.
	const styles = getFormStyles(useTheme());
	const actions = useFlightActions(forms);
	const { search } = useFlightSearch(forms);
	// Read up here and not inside the JSX condition, since a hook has to run on each render in the
	// same order.
	const hasClasses = useSwitch('isFareClassSelectionEnabled');
	// Subscribes to the whole store, as hasMilesSite and flightSearchWithMiles are needed besides
	// the flight.
	const form = useStore(forms.store);
	const { srcSuggestion, dstSuggestion, departureDate, returnDate, passengers, fareClass } =
		form.flight;
	// An empty destination counts as an ordinary one: only "anywhere" selects WildcardFlights. The
	// choice is made again on each render, so it changes along with the destination.
	useNextScreen(dstSuggestion && isAnywhere(dstSuggestion) ? 'WildcardFlights' : 'Flights');
	// The results may first ask for a permission.
	useNextScreen(nextPermissionScreen());
	// Two missing values must not count as a match. If the airport is unknown, the first check
	// answers false before src is read; if the place is empty, its code is undefined and differs
	// from a known src such as "PRG".
	const isHere = (place?: FlightSuggestion) =>
		nearestAirport !== undefined && nearestAirport.src === place?.code;
	// Several props are left undefined on purpose. An empty place has no text, so its field falls
	// back to the label in the placeholder style. An "anywhere" destination takes the handler from
	// SwapButton, because it can't serve as a source. The search button gets search only when both
	// places exist. The passenger count is turned into a string because FormField takes text, and
	// the class field appears with its divider or not at all.
	return (
		<View style={styles.form}>
			{form.hasMilesSite && (
				<AnimatedSearchFormWrapper>
					<MilesSwitch onChange={actions.toggleMiles} value={form.flightSearchWithMiles} />
				</AnimatedSearchFormWrapper>
			)}
			<View style={styles.card}>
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
				<AnimatedSearchFormWrapper style={styles.row}>
					<View style={[styles.box, styles.half]}>
						<FormField
							label={texts.selectDates}
							onPress={actions.changeDates}
							picture={Images.search.calendar}
							text={DateFormatter.suggestionsFormat(departureDate, returnDate)}
						/>
					</View>
					<View style={[styles.box, styles.half]}>
						<FormField
							label={texts.modal.travelers}
							onPress={actions.changePassengers}
							picture={Images.suggestions.user}
							style={styles.oneShare}
							text={String(Passengers.getTotalPassengersNumber(passengers))}
						/>
						{hasClasses && (
							<>
								<View style={styles.divider} />
								<FormField
									label={texts.modal.class}
									onPress={actions.changeFareClass}
									picture={Images.suggestions.seat}
									style={styles.oneShare}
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
		</View>
	);
}

/** Swaps the two places beside it. */
function SwapButton({ onPress }: { onPress?: () => void }) {
	// The theme is kept in a variable because it is needed twice: for the form styles and as the
	// key of the icon's tint.
	const theme = useTheme();
	const formStyles = getFormStyles(theme);
	// A missing onPress both disables the press and fades the picture, so the caller needs no
	// separate flag. The label joins the names of the two fields, as the picture has no text of
	// its own.
	return (
		<Pressable
			accessibilityLabel={`${texts.flightsTopTextFieldPlaceholder} ⇄ ${texts.flightsBottomTextFieldPlaceholder}`}
			accessibilityRole="button"
			disabled={!onPress}
			onPress={onPress}
			style={({ pressed, hovered }) => [styles.swap, (pressed || hovered) && formStyles.touched]}
		>
			<View style={[styles.line, formStyles.swapDivider]} />
			<View style={[styles.picture, formStyles.swapPicture]}>
				<Picture
					size={20}
					source={Images.search.swap}
					style={!onPress && styles.disabled}
					tint={formIconTint[theme]}
				/>
			</View>
		</Pressable>
	);
}

/** Searches on the site for tickets paid with miles. */
function MilesSwitch(choice: { value: boolean; onChange: () => void }) {
	// The toggle receives airlineMiles as its label, and the children draw it again under the
	// badge, because FormSwitch does not draw label itself.
	const { airlineMiles, airlineMilesBeta } = LocalizedStrings.search;
	return (
		<FormSwitch label={airlineMiles} {...choice}>
			<View style={styles.miles}>
				<Text style={styles.badge}>{airlineMilesBeta}</Text>
				<Text numberOfLines={1} style={getFormStyles(useTheme()).text}>
					{airlineMiles}
				</Text>
			</View>
		</FormSwitch>
	);
}

/**
 * Holds only what does not depend on the theme; themed colours come from getFormStyles. The
 * constant stands below the components that use it, which works because they read it when they
 * render, after the module has loaded.
 */
const styles = StyleSheet.create({
	swap: { alignItems: 'center', justifyContent: 'center', width: 44 },
	line: { position: 'absolute' },
	// The picture's arrows are vertical, but the places are side by side.
	picture: { borderRadius: 12, padding: 2, transform: [{ rotate: '90deg' }] },
	disabled: { opacity: 0.4 },
	miles: { alignItems: 'flex-end' },
	badge: {
		color: Colors.bright_blue,
		fontFamily: Fonts.bold,
		fontSize: 10,
		fontStyle: 'italic',
		textTransform: 'lowercase',
	},
});
