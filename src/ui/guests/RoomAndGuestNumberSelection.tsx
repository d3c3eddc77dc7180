/*
 * Lets the user step the numbers of rooms, adults and children, and reports them together at the
 * end. The party lives in local state: a row reads its count and limits from it, and a step
 * replaces it with what `changeParty` returns. The button at the bottom passes the latest party to
 * `onDone`; closing the sheet is left to the caller.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '../buttons/Button';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';
import { TravelerRow } from '../travellers/TravelerRow';
import { changeParty, countOf, limitsOf, type PartyMember } from './guestLimits';

export interface RoomAndGuestNumberSelectionProps {
	numberOfRooms: number;
	/** Infants keep their number. */
	passengers: PassengerCounts;
	onDone: (numberOfRooms: number, passengers: PassengerCounts) => void;
	style?: StyleProp<ViewStyle>;
}

const texts = LocalizedStrings.hotel.modal;
const rows: { member: PartyMember; label: string }[] = [
	{ member: 'rooms', label: texts.numberOfRooms },
	{ member: 'adults', label: texts.numberOfAdults },
	{ member: 'children', label: texts.numberOfChildren },
];

/** How many rooms, and for how many guests. Nothing is handed back before "Done". */
export function RoomAndGuestNumberSelection({
	numberOfRooms,
	passengers,
	onDone,
	style,
}: RoomAndGuestNumberSelectionProps) {
	const styles = getStyles(useTheme());
	// The props only give the first values; later changes to them don't reach an open sheet.
	const [party, setParty] = useState({ rooms: numberOfRooms, guests: passengers });
	return (
		<SafeAreaView edges={['bottom']} style={[styles.sheet, style]}>
			<View style={styles.content}>
				<Text accessibilityRole="header" style={styles.title}>
					{texts.title}
				</Text>
				{rows.map(({ member, label }) => {
					const count = countOf(party, member);
					// The limits come from the whole party, so a step in one row can change those
					// of another. The buttons compare for equality: at a count of 1 and a minimum
					// of 1 minus is off, but a count outside the limits would switch neither off.
					// Steps build on `before`, so that quick taps add up.
					const { min, max } = limitsOf(party, member);
					return (
						<TravelerRow
							key={member}
							label={label}
							minusButtonEnabled={count !== min}
							onStep={(step) => setParty((before) => changeParty(before, member, step))}
							plusButtonEnabled={count !== max}
							value={count}
						/>
					);
				})}
			</View>
			<Button
				onPress={() => onDone(party.rooms, party.guests)}
				style={styles.done}
				text={LocalizedStrings.suggestions.modal.done}
			/>
		</SafeAreaView>
	);
}

const palette = {
	light: { background: Colors.white, title: Colors.marine },
	dark: { background: DarkColors.white, title: DarkColors.marine },
};

const getStyles = themedStyle(palette, ({ background, title }) =>
	StyleSheet.create({
		sheet: { backgroundColor: background },
		content: { paddingBottom: 16, paddingHorizontal: 20, paddingTop: 24 },
		title: { color: title, fontFamily: Fonts.bold, fontSize: 18, paddingBottom: 12 },
		done: { minHeight: 50 },
	}),
);
