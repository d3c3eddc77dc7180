/*
 * Offers the extras of a car booking, child seats and a navigation system, and sums up the chosen
 * ones once the step is closed. Seats are kept as a count for each kind and the navigation system
 * as 1 or 0, both in the booking's post info, where the form writes them through the booking.
 * Which seats a car offers, whether another may be added and how the summary words them is decided
 * by the model's helpers.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Checkbox } from '@/ui/filters/Checkbox';
import { LiveText } from '@/ui/text/LiveText';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import {
	type ChildSeat,
	canAddSeat,
	hasChildSeats,
	offeredSeats,
	wantedSeats,
} from '../../../model/booking/childSeats';
import type { OpenCarBooking } from '../useCarBooking';
import { MinusIcon, PlusIcon } from './StepIcons';

const { childSeats, specialRequests } = LocalizedStrings.cars.booking.specialRequests.subHeaders;

/** Extras for the car, such as child seats. */
export function CarSpecialRequestsForm({ booking, state }: OpenCarBooking) {
	const styles = getStyles(useTheme());
	const { gps, child_seats: seats } = state.bookPostInfo;
	// Undefined while bookInfo is missing. The seat section is then left out, but the navigation
	// system can still be chosen.
	const car = state.bookInfo?.car;
	const isMetric = DeviceProfile.metric;
	// Writes a copy of all the seats with one kind changed, so raising one kind from 1 to 2 leaves
	// the other counts as they were. Passing the changed kind alone would lose them.
	const change = (kind: ChildSeat, count: number) =>
		booking.changeInfo({ child_seats: { ...seats, [kind]: count } });
	return (
		<View style={styles.list}>
			<Text style={styles.note}>{specialRequests.note}</Text>
			{car && hasChildSeats(car) && (
				<>
					<Text style={styles.heading}>{childSeats.title}</Text>
					{offeredSeats(car, isMetric).map(({ kind, name, description }) => {
						// A kind without an entry counts as 0. That leaves its box unticked and
						// disables the minus button, so a count cannot drop below 0.
						const count = seats[kind] ?? 0;
						return (
							<View key={kind} style={styles.row}>
								<Checkbox
									checked={count > 0}
									description={description}
									label={name}
									name={kind}
									onChange={(_, isWanted) => {
										// Unticking is allowed at any time and goes straight to 0,
										// even from 2. Ticking sets 1 and needs room for one more
										// seat; without room nothing is written. The plus button
										// obeys the same limit by being disabled.
										if (!isWanted || canAddSeat(seats)) change(kind, isWanted ? 1 : 0);
									}}
									style={styles.checkbox}
								/>
								<MinusIcon
									disabled={count === 0}
									label={name}
									onPress={() => change(kind, count - 1)}
								/>
								<LiveText style={styles.count}>{count}</LiveText>
								<PlusIcon
									disabled={!canAddSeat(seats)}
									label={name}
									onPress={() => change(kind, count + 1)}
								/>
							</View>
						);
					})}
				</>
			)}
			<Text style={styles.heading}>{specialRequests.title}</Text>
			<Checkbox
				checked={gps === 1}
				label={specialRequests.navigationSystem}
				name="gps"
				onChange={(_, isWanted) => booking.changeInfo({ gps: isWanted ? 1 : 0 })}
				style={styles.alone}
			/>
		</View>
	);
}

export function CarSpecialRequestsSummary({ state }: Pick<OpenCarBooking, 'state'>) {
	const styles = getStyles(useTheme());
	const { gps, child_seats } = state.bookPostInfo;
	// Finished lines of text, which also serve as React keys below, so no two of them may be
	// equal. An empty list hides the heading as well.
	const seats = wantedSeats(child_seats);
	return (
		<View style={styles.summary}>
			{seats.length > 0 && <Text style={styles.text}>{childSeats.title}</Text>}
			{seats.map((line) => (
				<Text key={line} style={styles.line}>
					{line}
				</Text>
			))}
			{gps === 1 && (
				<>
					<Text style={styles.text}>{specialRequests.title}</Text>
					<Text style={styles.line}>{specialRequests.navigationSystem}</Text>
				</>
			)}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		list: { gap: Space.s },
		note: { ...Typography.caption, color: colors.mutedText },
		heading: { ...Typography.body, color: colors.text, fontFamily: Fonts.bold, marginTop: Space.s },
		row: { alignItems: 'center', flexDirection: 'row' },
		checkbox: { flex: 1, marginLeft: 0, marginRight: Space.s },
		alone: { marginHorizontal: 0 },
		count: { ...Typography.body, color: colors.text, minWidth: 28, textAlign: 'center' },
		summary: { gap: Space.xs },
		text: { ...Typography.body, color: colors.text },
		line: { ...Typography.label, color: colors.text },
	}),
);
