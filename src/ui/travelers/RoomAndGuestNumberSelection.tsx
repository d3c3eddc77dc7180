/*
 * Lets the user choose rooms, adults and children in a sheet. The sheet works on its own copy of
 * the selection, and the rules for each step come from guestLimits. The caller hears nothing until
 * "Done", so closing the sheet in another way drops the changes.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PassengerCounts } from '@/core/passengers/Passengers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '../buttons/Button';
import { AlertHelper } from '../popups/AlertHelper';
import { Sheet, showSheet } from '../popups/Sheet';
import { Space } from '../theme/theme';
import { changeParty, countOf, limitsOf, type PartyMember } from './guestLimits';
import { TravelerRow } from './TravelerRow';

interface Props {
	numberOfRooms: number;
	/** The number of infants doesn't change. */
	passengers: PassengerCounts;
	/**
	 * After a step on adults or children, passengers is a plain copy of the counts, not the object
	 * that was passed in.
	 */
	onDone: (numberOfRooms: number, passengers: PassengerCounts) => void;
}

/** Opens the sheet over the screen; "Done" closes it and then passes the selection on. */
export function showRoomAndGuestNumberSelection({ onDone, ...choice }: Props) {
	showSheet(
		<RoomAndGuestNumberSelection
			{...choice}
			onDone={(numberOfRooms, passengers) => {
				// Dismissing comes first, because doing it after onDone could close a popup that
				// onDone itself opens.
				AlertHelper.dismiss();
				onDone(numberOfRooms, passengers);
			}}
		/>,
	);
}

const texts = LocalizedStrings.hotel.modal;
const rows: { member: PartyMember; label: string }[] = [
	{ member: 'rooms', label: texts.numberOfRooms },
	{ member: 'adults', label: texts.numberOfAdults },
	{ member: 'children', label: texts.numberOfChildren },
];

/** Selects the number of rooms and guests. Changes apply with "Done". */
function RoomAndGuestNumberSelection({ numberOfRooms, passengers, onDone }: Props) {
	// Read from the props once, when the sheet opens, and not yet brought within the limits.
	const [party, setParty] = useState({ rooms: numberOfRooms, guests: passengers });
	return (
		<Sheet
			foot={
				<Button
					onPress={() => onDone(party.rooms, party.guests)}
					style={styles.done}
					text={LocalizedStrings.suggestions.modal.done}
				/>
			}
			title={texts.title}
		>
			<View style={styles.rows}>
				{rows.map(({ member, label }) => {
					const count = countOf(party, member);
					// The limits depend on the other guests: with 3 children, at most 10 - 3 = 7
					// adults. If a link brings 9 adults, the count equals neither limit, so both
					// buttons stay enabled and either one leads to 7. Comparing with `<` instead
					// would disable the plus button there.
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
		</Sheet>
	);
}

const styles = StyleSheet.create({
	rows: { paddingBottom: Space.m, paddingHorizontal: Space.l },
	done: { height: 50 },
});
