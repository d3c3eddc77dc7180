/*
 * Lets the travellers choose seats flight by flight, with a list of who sits where above the
 * decks. One state object holds the current flight, the current traveller and the seats of
 * everyone. A tap updates it through the seat model, and an effect then reports the seats to the
 * screen that opened this one. The button moves to the next flight and closes the screen on the
 * last one, so there is no separate step for saving.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { Button } from '@/ui/buttons/Button';
import { TextButton } from '@/ui/buttons/TextButton';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { assignSeat, flightName, seatSize } from '../../model/seatMap';
import type { FlightCheckoutRoutes } from '../../routes';
import { SeatDeck } from './SeatDeck';

const texts = LocalizedStrings.flights.booking.seatSelection;

/** The decks of one flight. Each tap assigns a seat to the next traveller. */
export function SeatMap({
	route: { params },
}: {
	route: RouteProp<FlightCheckoutRoutes, 'SeatMap'>;
}) {
	const { flights, routes, travelers, start, onChange } = params;
	const styles = getStyles(useTheme());
	const { width } = useWindowDimensions();
	const paddingBottom = Space.l + useBottomInset();
	const close = useCloseScreen();
	// The route only supplies the initial values; from then on this state is the one that counts.
	// The seats are a table with a row per traveller and a column per flight.
	const [{ flight, traveler, seats }, setState] = useState({ ...start, seats: params.seats });
	const hasDecks = useIsSecondDraw();

	// Builds on the latest state, so two quick taps go to two travellers even if no render came
	// between them. The seat is assigned with the state before the step, thus to the current
	// traveller. The next one follows in a circle: with 3 travellers, index 2 is followed by 0.
	const choose = (code: string) =>
		setState((now) => ({
			flight: now.flight,
			traveler: (now.traveler + 1) % travelers.length,
			seats: assignSeat(now.seats, now, code, flights.length),
		}));
	// The effect event calls the current callback without making it a dependency, so the effect
	// depends on the seats alone. It also runs after the first render, with the initial seats.
	// Changes are found by identity: switching flights keeps the same array and reports nothing,
	// and a new assignment has to arrive as a new array.
	const report = useEffectEvent(onChange.value);
	useEffect(() => report(seats), [seats]);

	// A flight without an entry counts as one without decks and shows the text for no seats.
	const { decks = [], aircraft } = flights[flight] ?? {};
	// Computed from all decks of the flight together, so they share one seat size.
	const size = seatSize(decks, width);
	// Numbers the travellers from 1, as in the list: if the first has 12A on this flight and the
	// second 12B, the map holds 12A → 1 and 12B → 2. Travellers without a seat share an empty key.
	const holders = new Map(seats.map((row, index) => [row[flight], index + 1]));
	const isLast = flight === flights.length - 1;
	// Doesn't check the range itself. The back button is missing on the first flight, and on the
	// last one the main button closes the screen instead.
	const go = (by: number) => setState({ flight: flight + by, traveler, seats });
	return (
		<ScrollView contentContainerStyle={[styles.content, { paddingBottom }]} style={styles.screen}>
			<View style={[styles.column, styles.info]}>
				<View style={styles.titles}>
					<Text style={styles.label}>
						{[flightName(flight), aircraft].filter(Boolean).join(' - ')}
					</Text>
					<Text style={styles.route}>{routes[flight]}</Text>
				</View>
				{flight > 0 && <TextButton onPress={() => go(-1)} title={texts.info.back} />}
				<Button
					isPrimary={isLast}
					onPress={isLast ? close : () => go(1)}
					style={styles.button}
					text={isLast ? texts.info.done : texts.info.next}
				/>
			</View>
			<View style={styles.column}>
				<View style={styles.row}>
					<Text style={[styles.name, styles.label]}>{texts.summary.traveler}</Text>
					<Text style={styles.label}>{texts.summary.seat}</Text>
				</View>
				{travelers.map((name, index) => (
					<View
						// biome-ignore lint/suspicious/noArrayIndexKey: two travellers may have the same name
						key={index}
						style={[styles.row, index === traveler && styles.current]}
					>
						<Text style={[styles.name, styles.text]}>{`${index + 1}. ${name}`}</Text>
						<Text style={styles.seat}>{seats[index]?.[flight] ?? '—'}</Text>
					</View>
				))}
			</View>
			{hasDecks &&
				decks.map((deck) => (
					<SeatDeck
						deck={deck}
						holders={holders}
						key={deck.rows[0]?.number}
						onChoose={choose}
						size={size}
					/>
				))}
			{decks.length === 0 && <Text style={styles.none}>{texts.noSeats}</Text>}
		</ScrollView>
	);
}

/** Delays the decks by one render, because they take long to draw. */
function useIsSecondDraw() {
	const [isSecond, setSecond] = useState(false);
	// The timer fires after the first render, so the heading and the travellers can appear before
	// the slow decks. Clearing it prevents an update after the screen has closed.
	useEffect(() => {
		const timer = setTimeout(() => setSecond(true));
		return () => clearTimeout(timer);
	}, []);
	return isSecond;
}

/**
 * On tablets the column is 500 wide but at most 95% of the screen; elsewhere it fills the width.
 * The heading applies "info" after "column", so its larger side padding wins.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.surface },
		content: { alignItems: 'center', gap: Space.l, paddingVertical: Space.l },
		info: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.m,
			paddingHorizontal: Space.l,
		},
		titles: { flex: 1 },
		label: { ...Typography.label, color: colors.mutedText },
		route: { ...Typography.title, color: colors.text },
		button: { borderRadius: Radius.medium, height: 40 },
		column: DeviceProfile.isPad
			? { maxWidth: '95%', width: 500 }
			: { alignSelf: 'stretch', paddingHorizontal: Space.s },
		row: {
			borderRadius: Radius.medium,
			flexDirection: 'row',
			gap: Space.m,
			paddingHorizontal: Space.m,
			paddingVertical: Space.s,
		},
		/** The traveller who gets the next seat. */
		current: { backgroundColor: colors.note },
		name: { flex: 1 },
		text: { ...Typography.body, color: colors.text },
		seat: { ...Typography.body, color: colors.text, fontFamily: Fonts.bold },
		none: { ...Typography.body2, color: colors.text, padding: Space.l, textAlign: 'center' },
	}),
);
