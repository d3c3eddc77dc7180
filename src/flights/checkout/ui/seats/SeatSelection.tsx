/*
 * Renders a table of travellers and their flights, where each cell shows the chosen seat or a text
 * in its place. The parent owns the seats and the fare class; changes go up through callbacks and
 * come back as props. A tap runs `openSeatMap`, which opens the seat map, offers an upgrade or
 * shows an error. While the seat maps are still loading, the tap is kept as a wish, and an effect
 * carries it out once they have settled.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { Traveler } from '@/booking/model/Traveler';
import { useUserCurrencyContext } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { BookingFare, FareClass } from '@/core/passengers/FareClass';
import { convertPrice } from '@/core/prices/convertPrice';
import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { useSeatMaps } from '../../data/useSeatMaps';
import {
	flightName,
	flightRoutes,
	type SeatPlace,
	type SeatTable,
	travelerName,
} from '../../model/seatMap';

type Props = {
	/**
	 * Goes into the seat map request together with `partner` and `fareClass`.
	 */
	tiny: string;
	/** The airline's code for requesting seat maps. */
	partner: string;
	fareClass: FareClass;
	/** The upgrade from basic economy, which may have seats to choose. */
	upgrade?: BookingFare;
	/** The travellers who need a seat. */
	travelers: readonly Traveler[];
	/** On round trips the return, which contains its departure. */
	trip: Trip;
	/**
	 * Indexed by traveller, then by flight. Rows may be missing, and a cell without a seat is
	 * falsy.
	 */
	seats: SeatTable;
	/**
	 * Makes the table read-only: the cells are plain text, the header and disclaimer disappear,
	 * and a waiting tap isn't carried out.
	 */
	showSummary: boolean;
	/** Called with whether seats can be chosen, now or after an upgrade. */
	onOfferChange: (isOffered: boolean) => void;
	/**
	 * Handed to the seat map screen, which reports the whole table with it.
	 */
	onChange: (seats: SeatTable) => void;
	/**
	 * Called after the traveller confirms. The parent has to pass the new class back as
	 * `fareClass`, or the seat map that was asked for won't open.
	 */
	onUpgrade: (fareClass: FareClass) => void;
};

const { alerts, flights: flightTexts } = LocalizedStrings;
const texts = flightTexts.booking.seatSelection;

/** The table of travellers and their seats on each flight. */
export function SeatSelection(props: Props) {
	const { tiny, partner, fareClass, upgrade, travelers, trip, seats, showSummary } = props;
	const styles = getStyles(useTheme());
	const { flights, canUpgrade, isSettled } = useSeatMaps({ tiny, partner, fareClass }, upgrade);
	const { wished, openSeatMap } = useOpenSeatMap(props, { flights, canUpgrade, isSettled });

	// Seats that were chosen stay in the booking, even if their map fails to load again.
	const hasChosen = seats.some((row) => row.some(Boolean));
	const isOffered = flights !== undefined || canUpgrade || hasChosen;
	// As an effect event, the callback may change on each render of the parent without being a
	// reason to report again.
	const report = useEffectEvent(props.onOfferChange);
	useEffect(() => {
		// While the maps load, `isOffered` may still be false for lack of data, so the parent
		// hears nothing until the answer is final.
		if (isSettled) report(isOffered);
	}, [isSettled, isOffered]);

	const routes = flightRoutes(trip, flights);
	// Every traveller's row lists every flight, so two travellers on three flights give 6 for both
	// headings.
	const numberOfCells = travelers.length * routes.length;
	const cellText = (traveler: number, flight: number) => {
		// The table may have fewer rows than there are travellers, for instance none before the
		// first choice.
		const row = seats[traveler] ?? [];
		if (row[flight]) return row[flight];
		if (showSummary) return texts.selectSeatNotAvailable;
		// Once a traveller has a seat on one flight, the flights without one show a dash: a row of
		// 12A and null reads "12A" and "—". A row without seats shows the prompt in each cell.
		return flights && row.some(Boolean) ? '—' : texts.selectSeat;
	};
	return (
		<View style={styles.step}>
			{!showSummary && (
				<View style={[styles.row, styles.header]}>
					<Text style={[styles.column, styles.title]}>
						{texts.header.travelers(travelers.length)}
					</Text>
					<View style={[styles.flights, styles.flight]}>
						<Text style={[styles.column, styles.title]}>{texts.header.flights(numberOfCells)}</Text>
						<Text style={[styles.column, styles.title, styles.end]}>
							{texts.header.seats(numberOfCells)}
						</Text>
					</View>
				</View>
			)}
			{travelers.map((traveler, travelerIndex) => (
				// biome-ignore lint/suspicious/noArrayIndexKey: two travellers may have the same name
				<View key={travelerIndex} style={styles.row}>
					<Text style={[styles.column, styles.text]}>{travelerName(traveler, travelerIndex)}</Text>
					<View style={styles.flights}>
						{routes.map((route, flight) => {
							// A flight without a known route falls back to a name made from its
							// index.
							const name = route ?? flightName(flight);
							const text = cellText(travelerIndex, flight);
							return (
								// biome-ignore lint/suspicious/noArrayIndexKey: a trip may take the same flight twice
								<View key={flight} style={styles.flight}>
									<Text style={[styles.column, styles.text]}>{name}</Text>
									{showSummary ? (
										<Text style={[styles.column, styles.text, styles.end]}>{text}</Text>
									) : (
										<Pressable
											accessibilityLabel={`${name}: ${text}`}
											accessibilityRole="button"
											hitSlop={4}
											onPress={() => openSeatMap({ traveler: travelerIndex, flight })}
											style={({ pressed }) => [styles.column, pressed && styles.pressed]}
										>
											<Text style={[styles.seat, styles.end]}>{text}</Text>
										</Pressable>
									)}
								</View>
							);
						})}
					</View>
				</View>
			))}
			{!showSummary && <Text style={styles.disclaimer}>{texts.disclaimer}</Text>}
			{wished && <LoadingScreen style={styles.loading} />}
		</View>
	);
}

/** Opens the seat map for a cell of the table. If there is none, offers an upgrade that has one. */
function useOpenSeatMap(
	{ fareClass, upgrade, travelers, trip, seats, showSummary, onChange, onUpgrade }: Props,
	{ flights, canUpgrade, isSettled }: ReturnType<typeof useSeatMaps>,
) {
	const navigation = useAppNavigation();
	const showOutcome = useShowOutcome();
	const { currency_code, currency_rate } = useUserCurrencyContext();
	/** The cell that was tapped before the seat map had loaded. */
	const [wish, setWish] = useState<SeatPlace & { fareClass: FareClass; isUpgrade?: true }>();
	// A wish counts only for the fare class it was made for. One made for an upgrade therefore
	// rests until the parent has switched to that class, and one for a class that was left has no
	// effect.
	const wished = wish?.fareClass === fareClass && !showSummary ? wish : undefined;

	const offerUpgrade = (place: SeatPlace, { fare_class, upsell_per_person }: BookingFare) => {
		const { content, confirm, cancel } = texts.upsellAlert;
		const price = convertPrice(upsell_per_person, {}, currency_rate, currency_code);
		AlertHelper.showOkCancel(alerts.warningTitle, content(price), {
			okButtonTitle: confirm,
			cancelButtonTitle: cancel,
			okAction() {
				AnalyticsHelper.addTapButtonEvent('upgrade', 'SeatSelection');
				// The wish carries the new class, not the current one, so it becomes active when
				// `onUpgrade` has changed the prop. The seat map then opens at the tapped cell
				// without a second tap.
				setWish({ ...place, fareClass: fare_class, isUpgrade: true });
				onUpgrade(fare_class);
			},
		});
	};

	const openSeatMap = (place: SeatPlace) => {
		if (!isSettled) {
			// A later tap replaces an earlier one, so at most one seat map opens after loading.
			setWish({ ...place, fareClass });
		} else if (flights) {
			// A wish from an upgrade was already recorded as 'upgrade', so it isn't counted as
			// 'select' too.
			if (!wished?.isUpgrade) AnalyticsHelper.addTapButtonEvent('select', 'SeatSelection');
			AnalyticsHelper.addTapButtonEvent('seat_map', 'FlightsBook');
			navigation.navigate('SeatMap', {
				flights,
				routes: flightRoutes(trip, flights),
				travelers: travelers.map(travelerName),
				seats,
				start: place,
				onChange: new LiveParam(onChange),
			});
		} else if (upgrade && canUpgrade) {
			showOutcome(() => offerUpgrade(place, upgrade));
		} else {
			// Reached when loading has settled with neither seat maps nor an upgrade to offer.
			AnalyticsHelper.handleError('Try to show empty seatmap');
			showOutcome(() => AlertHelper.showInfo(alerts.error, alerts.tryAgainMessage));
		}
	};

	const grantWish = useEffectEvent(() => {
		// Clearing the wish removes the loading screen and prevents a second opening. `wished`
		// still holds this render's value, so `openSeatMap` gets the place and can see whether it
		// came from an upgrade.
		setWish(undefined);
		if (wished) openSeatMap(wished);
	});
	// A boolean dependency makes the effect run when the wish becomes due, not whenever the wish
	// object changes.
	const isDue = wished !== undefined && isSettled;
	useEffect(() => {
		if (isDue) grantWish();
	}, [isDue]);
	return { wished, openSeatMap };
}

/**
 * With flex 1 for the name and 2 for the flights, which are halved again, traveller, flight and
 * seat each get about a third of the width. The header uses the same styles to stay aligned.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		step: { gap: Space.m },
		row: { flexDirection: 'row', gap: Space.s },
		header: {
			borderBottomColor: colors.line,
			borderBottomWidth: StyleSheet.hairlineWidth,
			paddingBottom: Space.s,
		},
		title: { ...Typography.label, color: colors.mutedText },
		column: { flex: 1 },
		flights: { flex: 2, gap: Space.s },
		flight: { flexDirection: 'row', gap: Space.s },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		seat: { ...Typography.body, color: colors.accent, lineHeight: 20 },
		end: { textAlign: 'right' },
		pressed: { opacity: 0.6 },
		disclaimer: { ...Typography.label, color: colors.mutedText, textAlign: 'center' },
		loading: { backgroundColor: colors.surface, opacity: 0.8 },
	}),
);
