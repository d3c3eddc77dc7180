/*
 * Renders one traveller of the booking: a header with the title, a choice of saved travellers and
 * a delete button, and below it the form for the details. The row keeps no state of its own. Typed
 * fields go to the owner as a partial update, a chosen traveller replaces the whole row, and both
 * come back through the `row` prop. The owner finds the row by its id, since indexes shift when a
 * row is removed.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { join } from '@/core/text/text';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { SelectionList } from '@/platform/views/SelectionList';
import { PickerField } from '@/ui/forms/PickerField';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { nameError } from '../../model/nameError';
import { Traveler } from '../../model/Traveler';
import {
	ageError,
	type FlightDays,
	minimumTravelerBirthdateTimestamp,
	placeTitle,
	travelersFor,
} from '../../model/travelerAge';
import { isComplete, type TravelerRow as Row } from '../../model/travelerInformation';
import { EditTravelerForm } from './EditTravelerForm';

type Props = {
	/** The index among all rows. */
	index: number;
	row: Row;
	savedTravelers?: readonly Traveler[];
	flightDays?: FlightDays;
	isHotels: boolean;
	onUpdate: (id: string, fields: Partial<Traveler>) => void;
	/** Called when a saved traveller is chosen for the row. */
	onReplace: (id: string, traveler: Traveler) => void;
	/**
	 * If it is left out, the row has no delete button.
	 */
	onRemove?: (id: string, index: number) => void;
};

const { flights, hotel, profile } = LocalizedStrings;
const texts = flights.booking.travelers;

/** A traveller of a booking. Memoized, so that typing in one row doesn't render the others. */
export const TravelerRow = memo(function TravelerRow({
	index,
	row: { id, type, traveler },
	savedTravelers,
	flightDays,
	isHotels,
	onUpdate,
	onReplace,
	onRemove,
}: Props) {
	const styles = getStyles(useTheme());
	const offered = travelersFor(type, savedTravelers, flightDays);
	const no = index + 1;
	const title = isHotels ? hotel.booking.travelers.rowTitle(no) : placeTitle(index, type);
	// An untouched row isn't marked as wrong, although it is incomplete too.
	const isUnfinished = Traveler.isChanged(traveler) && !isComplete(traveler, isHotels);
	// An age error comes before the general one. The text itself isn't visible here: it only turns
	// the title red and replaces it for screen readers, so it has to name the row.
	const error =
		ageError({ ...traveler, type }, index, flightDays) ??
		(isUnfinished ? `${title}: ${texts.error.traveler(no)}` : undefined);
	return (
		<View>
			<View style={styles.header}>
				<Text
					accessibilityLabel={error ?? title}
					accessibilityRole="header"
					style={[styles.title, error && styles.wrong]}
				>
					{title}
				</Text>
				{offered.length > 0 && (
					<SelectTraveler
						offered={offered}
						onSelect={(one) => onReplace(id, one)}
						traveler={traveler}
					/>
				)}
				{onRemove && (
					<Pressable
						accessibilityLabel={`${profile.travelers.button.delete}: ${title}`}
						accessibilityRole="button"
						hitSlop={12}
						onPress={() => onRemove(id, index)}
						style={styles.remove}
					>
						<Text style={styles.title}>✕</Text>
					</Pressable>
				)}
			</View>
			<EditTravelerForm
				didUpdate={(fields) => onUpdate(id, fields)}
				isHotels={isHotels}
				minimumDateTimestamp={minimumTravelerBirthdateTimestamp(type)}
				nameError={nameError}
				traveler={traveler}
			/>
		</View>
	);
});

type SelectProps = {
	offered: readonly Traveler[];
	traveler: Traveler;
	onSelect: (traveler: Traveler) => void;
};

/** The option for a new traveller. */
const newTravelerIndex = -1;

function SelectTraveler({ offered, traveler, onSelect }: SelectProps) {
	const styles = getStyles(useTheme());
	// The values are positions in `offered`, as strings. Two offered travellers give "-1", "0" and
	// "1".
	const rows = [
		{ value: `${newTravelerIndex}`, label: texts.add },
		...offered.map((one, index) => ({ value: `${index}`, label: labelIn(offered, one) })),
	];
	// Without a match, `findIndex` gives -1, which is also the value of the option for a new
	// traveller, so that one is selected. The check for a hash is needed because a typed traveller
	// may have none, and two missing hashes would count as equal.
	const chosen = offered.findIndex(({ hash }) => hash && hash === traveler.hash);
	const select = (value: string) => {
		// The option for a new traveller empties the row with a traveller without fields. A value
		// that fits no offered traveller is ignored.
		const one = Number(value) === newTravelerIndex ? {} : offered[Number(value)];
		if (one) onSelect(one);
	};
	return (
		<PickerField
			label={texts.choose}
			picker={(place) => (
				<SelectionList {...place} onChange={select} rows={rows} value={`${chosen}`} />
			)}
		>
			<Text style={styles.link}>{texts.choose}</Text>
		</PickerField>
	);
}

/** The name, and the birthday if others have the same name. */
function labelIn(offered: readonly Traveler[], { birthday = '', ...one }: Traveler) {
	const name = Traveler.formattedName(one);
	// The traveller is in the list too, so a name is shared from two matches on. Two people called
	// Robin Lee become "Robin Lee, 05/01/1990" and "Robin Lee, 02/03/2001", while a single Mika
	// Lee stays without a date.
	const isShared = offered.filter((other) => Traveler.formattedName(other) === name).length > 1;
	return join([name, isShared && DateFormatter.birthDateFormat(birthday)]);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		header: {
			alignItems: 'center',
			flexDirection: 'row',
			flexWrap: 'wrap',
			columnGap: Space.m,
			// The link to saved travellers loads late, so its space is reserved.
			minHeight: 44,
		},
		title: { ...Typography.body, color: colors.text, fontFamily: Fonts.bold },
		wrong: { color: colors.danger },
		link: { ...Typography.body, color: colors.accent, paddingVertical: Space.m },
		remove: { marginLeft: 'auto' },
	}),
);
