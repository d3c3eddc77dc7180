/*
 * Shows the stay being edited and opens pickers to change it. The form keeps no copy of the stay:
 * values come from the form object in the props, and picker results go back through its change
 * function. The search button calls the object's search function, so picking a value alone doesn't
 * start a search from here. The three fields share one button component that only shows text and
 * reports taps.
 */
import { useState } from 'react';
import { Animated, Pressable, StyleSheet, Text, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { warnInDevelopment } from '@/core/errors';
import { Passengers } from '@/core/passengers/Passengers';
import { DEFAULT_NUMBER_OF_ROOMS } from '@/core/searches/HotelSearch';
import { titleCase } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { usePickers } from '@/navigation/usePickers';
import { Button } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { onUILayer } from '@/ui/motion/onUILayer';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { showRoomAndGuestNumberSelection } from '@/ui/travelers/RoomAndGuestNumberSelection';
import type { StayForm } from './useStayForm';

const { searchForm, numberOfGuests, numberOfRooms } = LocalizedStrings.hotel;

/** Edits the stay. "Search" applies it to the screen. */
export function RoomsSearchForm({ form: { stay, change, search } }: { form: StayForm }) {
	const styles = getStyles(useTheme());
	const { pickDates } = usePickers();
	// A stay may lack a number of rooms. The default is then used for the label and as the
	// picker's starting value, but it isn't written back to the stay until the picker is done.
	const { rooms = DEFAULT_NUMBER_OF_ROOMS, passengers } = stay;
	const guests = Passengers.getTotalPassengersNumber(passengers);

	// Rooms and guests are edited in one picker and handed over in one change, so the stay never
	// holds a new number of rooms with the old party.
	const changeParty = () =>
		showRoomAndGuestNumberSelection({
			numberOfRooms: rooms,
			passengers,
			onDone(number_of_rooms, party) {
				// Recorded when the picker reports a result. The event for dates is recorded on
				// the tap instead, whether or not new dates follow.
				AnalyticsHelper.addEvent('rooms_params_changed', 'HotelDetails', { number_of_rooms });
				change({ rooms: number_of_rooms, passengers: party });
			},
		});

	// Both date fields open this same picker for a round trip, with check-in as the first day and
	// checkout as the second. Tapping either one can therefore change both.
	const changeDates = () => {
		AnalyticsHelper.addTapButtonEvent('change_dates', 'HotelDetails');
		pickDates(
			{
				viewType: SuggestionsViewType.HOTELS,
				type: DatePickerSelectionType.ROUND_TRIP,
				fromDate: stay.checkin,
				toDate: stay.checkout,
				searchButtonTitle: LocalizedStrings.suggestions.searchButtonSelect,
			},
			({ fromDate, toDate }) => {
				// The picker's result may lack a second day. The stay is then left as it was,
				// since a new check-in beside the old checkout could put the days in the wrong
				// order.
				if (!toDate) return warnInDevelopment('A stay needs a day on which it ends');
				change({ checkin: fromDate, checkout: toDate });
			},
		);
	};

	const { calendar } = Images.search;
	return (
		<View style={styles.form}>
			<InputButton
				label={searchForm.rooms}
				isMirrored
				onPress={changeParty}
				picture={Images.navigation.searchGrey}
				text={`${numberOfRooms(rooms)}, ${numberOfGuests(guests)}`}
			/>
			<View style={styles.dates}>
				<InputButton
					label={searchForm.checkin}
					onPress={changeDates}
					picture={calendar}
					text={DateFormatter.hotelDetailsFormat(stay.checkin)}
				/>
				<InputButton
					label={searchForm.checkout}
					onPress={changeDates}
					picture={calendar}
					text={DateFormatter.hotelDetailsFormat(stay.checkout)}
				/>
			</View>
			<Button onPress={search} style={styles.search} text={searchForm.search} />
		</View>
	);
}

interface InputButtonProps {
	label: string;
	picture: PictureSource;
	/**
	 * Flips the picture from left to right; the text isn't affected.
	 */
	isMirrored?: boolean;
	text: string;
	onPress: () => void;
}

/** A field whose value comes from a picker. */
function InputButton({ label, picture, isMirrored, text, onPress }: InputButtonProps) {
	const styles = getStyles(useTheme());
	// Kept in state and made by a function, so one value lasts as long as the button. A new value
	// on each drawing would cut off a fade that is still running.
	const [pressed] = useState(() => new Animated.Value(0));
	// Returns a handler instead of starting the fade: fadeTo(1) is called while drawing, and the
	// animation begins on the press. Starting a fade stops the one running on the same value, so a
	// quick release fades back from the opacity reached so far.
	const fadeTo = (toValue: number) => () =>
		Animated.timing(pressed, { toValue, duration: 200, ...onUILayer }).start();
	// The label stands outside the pressable part, so the accessibility label joins it with the
	// value. The coloured layer comes first inside the button, which keeps it beneath the picture
	// and the text.
	return (
		<View {...keptForScreenReaders} style={styles.column}>
			<Text style={styles.label}>{label}</Text>
			<Pressable
				accessibilityLabel={`${label}: ${text}`}
				accessibilityRole="button"
				onPress={onPress}
				onPressIn={fadeTo(1)}
				onPressOut={fadeTo(0)}
				style={styles.field}
			>
				<Animated.View style={[StyleSheet.absoluteFill, styles.pressed, { opacity: pressed }]} />
				<Picture size={18} source={picture} style={isMirrored && styles.mirrored} />
				<Text numberOfLines={1} style={styles.value}>
					{text}
				</Text>
			</Pressable>
		</View>
	);
}

/**
 * The field hides its overflow so that the pressed layer, which fills it completely, follows the
 * rounded corners. Columns can grow and shrink, which lets the two date fields share a row, and a
 * value that is too long is cut to one line.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		form: { backgroundColor: colors.surface, gap: Space.m, padding: Space.l },
		dates: { flexDirection: 'row', gap: 15 },
		column: { flexGrow: 1, flexShrink: 1, gap: Space.xs },
		label: { ...Typography.label, color: colors.mutedText },
		field: {
			alignItems: 'center',
			borderColor: colors.line,
			borderRadius: Radius.small,
			borderWidth: 1,
			flexDirection: 'row',
			gap: Space.s,
			minHeight: 40,
			overflow: 'hidden',
			paddingHorizontal: 10,
		},
		pressed: { backgroundColor: colors.pressed },
		mirrored: { transform: [{ scaleX: -1 }] },
		value: { ...Typography.body, color: colors.text, flexShrink: 1, textTransform: titleCase() },
		search: { borderRadius: Radius.medium, minHeight: 40 },
	}),
);
