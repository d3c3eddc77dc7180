/*
 * Draws the hotel part of the shared search form and turns taps on it into pickers or a search.
 * The values come from a subscription to the forms store, and this form keeps none of them in
 * state of its own. A tap goes to `useHotelActions`, whose picker callbacks write to the store,
 * and that change brings the new values back here. Rooms and guests are shown by a separate
 * component with one press handler for both.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { useSwitch } from '@/contexts/useSwitch';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { AirportInfo } from '@/core/location/LocationValue';
import { Passengers } from '@/core/passengers/Passengers';
import { isInCityOf } from '@/core/places/pickedPlaces';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useNextScreen } from '@/navigation/useNextScreen';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { useTheme } from '@/ui/theme/theme';
import type { SearchForms } from '../../data/form/SearchForms';
import { AnimatedSearchFormWrapper, FormField, SearchButton } from './FormFields';
import { formIconTint, getFormStyles } from './getFormStyles';
import { useHotelActions, useHotelSearch } from './hotelActions';

/**
 * `nearestAirport` affects only the `isHere` mark of the city field. That mark needs both an
 * airport and a chosen city, so it stays off while either is absent.
 */
type Props = { forms: SearchForms; nearestAirport?: AirportInfo };

const { button, hotelCityPlaceholder } = LocalizedStrings.search;

/** City, dates, rooms and guests. */
export function SearchHotelForm({ forms, nearestAirport }: Props) {
	// Hides the module's own `styles` inside this component. Those at the end of the module are
	// used by `PartyField` alone.
	const styles = getFormStyles(useTheme());
	const actions = useHotelActions(forms);
	const { search } = useHotelSearch(forms);
	const saysStays = useSwitch('isStaysLabelEnabled');
	// Zustand compares the selected `hotel` object by identity, so a store change that keeps the
	// same object doesn't redraw the form. An update has to replace `hotel`; changing it in place
	// would leave old values on screen.
	const { city, checkin, checkout, rooms, passengers } = useStore(
		forms.store,
		({ hotel }) => hotel,
	);
	useNextScreen('HotelsList');
	// Dates and party grow 2 to 1 from a basis of 0, so the dates get about two thirds of the row
	// whatever the texts say. Without a city, `city && search` hands the button no handler, and
	// `search` checks the city again itself.
	return (
		<View style={styles.form}>
			<View style={styles.card}>
				<AnimatedSearchFormWrapper style={styles.box}>
					<FormField
						isHere={!!nearestAirport && !!city && isInCityOf(nearestAirport, city)}
						label={hotelCityPlaceholder}
						onPress={actions.changeDestination}
						testID={TestIDGenerator.Search.hotels.destination}
						text={city?.city}
					/>
				</AnimatedSearchFormWrapper>
				<AnimatedSearchFormWrapper style={styles.row}>
					<View style={[styles.box, styles.twoShares]}>
						<FormField
							label={LocalizedStrings.suggestions.selectDates}
							onPress={actions.changeDates}
							picture={Images.search.calendar}
							text={DateFormatter.suggestionsFormat(checkin, checkout)}
						/>
					</View>
					<PartyField
						guests={Passengers.getTotalPassengersNumber(passengers)}
						onPress={actions.changeRoomsAndGuests}
						rooms={rooms}
					/>
				</AnimatedSearchFormWrapper>
				<SearchButton
					onPress={city && search}
					title={saysStays ? button.searchStays : button.searchHotels}
				/>
			</View>
		</View>
	);
}

type PartyFieldProps = { rooms: number; guests: number; onPress: () => void };

const { numberOfRooms, numberOfGuests } = LocalizedStrings.hotel;

/** Rooms and guests, which one sheet changes. */
function PartyField({ rooms, guests, onPress }: PartyFieldProps) {
	const theme = useTheme();
	const formStyles = getFormStyles(theme);
	const tint = formIconTint[theme];
	// Later styles win, so `styles.field` has to follow `formStyles.field` to narrow its padding,
	// and the touched background comes last. Each count has a spoken label because a bare number
	// beside an icon doesn't say what it counts.
	return (
		<Pressable
			accessibilityRole="button"
			onPress={onPress}
			style={({ pressed, hovered }) => [
				formStyles.box,
				formStyles.field,
				styles.field,
				(pressed || hovered) && formStyles.touched,
			]}
		>
			<View
				{...keptForScreenReaders}
				accessibilityLabel={numberOfRooms(rooms)}
				accessibilityRole="image"
				style={styles.count}
			>
				<Picture size={18} source={Images.hotels.details.roomIcon} tint={tint} />
				<Text style={formStyles.text}>{rooms}</Text>
			</View>
			<View style={formStyles.divider} />
			<View
				{...keptForScreenReaders}
				accessibilityLabel={numberOfGuests(guests)}
				accessibilityRole="image"
				style={styles.count}
			>
				<Picture size={18} source={Images.suggestions.user} tint={tint} />
				<Text style={formStyles.text}>{guests}</Text>
			</View>
		</Pressable>
	);
}

/**
 * With 4 instead of the shared 16 as padding on each side, the two counts gain 24 points of width
 * in the narrow third of the row.
 */
const styles = StyleSheet.create({
	field: { flexBasis: 0, justifyContent: 'space-evenly', paddingHorizontal: 4 },
	count: { alignItems: 'center', flexDirection: 'row', gap: 6 },
});
