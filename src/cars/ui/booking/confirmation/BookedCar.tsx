/*
 * Lays out a booked car as a column of cards: its status, the car with its places, the times, the
 * charges and some notes. It changes nothing itself. The review comes from `CarsBookConfirmation`,
 * which loads it, and a wish to cancel goes back there through `onCancel`. Notes without content
 * are left out.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSwitch } from '@/contexts/useSwitch';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Constants } from '@/core/constants/Constants';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { Moment } from '@/ui/checkout/Moment';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { useSidePadding } from '@/ui/screen/useSidePadding';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { pointsOf } from '../../../model/booking/conditions';
import type { RentalStop } from '../../../model/RentalLocation';
import { PointList } from '../PointList';
import { CarBlock } from '../trip/CarBlock';
import { CarChargesSummary } from '../trip/CarChargesSummary';
import { BookingStatus, type BookingStatusProps } from './BookingStatus';
import { RentalPlaces } from './RentalPlaces';

const { booking, card } = LocalizedStrings.cars;
const texts = booking.confirmation;

/** The status, car, times and price of a booking. */
export function BookedCar({ review, reference, onCancel }: BookingStatusProps) {
	const styles = getStyles(useTheme());
	const paddingHorizontal = useSidePadding(Space.m);
	const paddingBottom = Space.m + useBottomInset();
	// Hooks can't be called conditionally, so the switch is read here even though it matters just
	// for one note further down.
	const sellsInsurance = useSwitch('isCarsInsuranceEnabled');
	const { pickup, dropoff, price } = review;
	// An empty list hides the whole note below, so its heading never stands alone.
	const points = pointsOf(review.important_information);
	// The charges need a list, so missing fees become an empty one. The currency isn't passed down
	// here: `CarsBookConfirmation` wraps this view in a context that sets US dollars at a rate of
	// 1.
	return (
		<ScrollView
			contentContainerStyle={[styles.page, { paddingBottom, paddingHorizontal }]}
			style={styles.screen}
		>
			<View style={styles.card}>
				<BookingStatus onCancel={onCancel} reference={reference} review={review} />
			</View>
			<View style={styles.card}>
				<CarBlock car={review.car} company={review.company} />
				<View style={styles.line} />
				<RentalPlaces dropoff={dropoff} pickup={pickup} price={price} />
			</View>
			<View style={[styles.card, styles.columns]}>
				<End stop={pickup} title={card.pickup} />
				<End stop={dropoff} title={card.dropoff} />
			</View>
			<View style={styles.card}>
				<CarChargesSummary
					dropoff={dropoff}
					fees={price.fees_breakdown ?? []}
					pickup={pickup}
					price={price}
				/>
				<Text style={styles.currency}>{texts.allPrices}</Text>
			</View>
			<Note text={texts.addOnDescription} title={texts.addOnTitle} />
			{sellsInsurance && (
				<Note text={texts.insuranceDescription} title={texts.insuranceTitle}>
					<Button onPress={openInsurance} style={ButtonShape.normal} text={texts.insuranceCta} />
				</Note>
			)}
			{points.length > 0 && (
				<Note title={texts.importantInformation}>
					<PointList points={points} />
				</Note>
			)}
		</ScrollView>
	);
}

function openInsurance() {
	// The tap is recorded before the browser opens over the app.
	AnalyticsHelper.addTapButtonEvent('purchase_car_insurance', 'CarsBookConfirmation');
	InAppBrowser.open(Constants.URLS_CARS_INSURANCE);
}

/**
 * One end of the rental. The time is formatted together with its date, so both are needed: a stop
 * with the date '2030-03-14' but no time shows just its title, not half a moment.
 */
function End({ title, stop: { date, time } }: { title: string; stop: RentalStop }) {
	if (!date || !time) return <Moment title={title} />;
	return (
		<Moment
			date={DateFormatter.carDetailsShortDateFormat(date)}
			time={DateFormatter.carHeaderTimeFormat(date, time)}
			title={title}
		/>
	);
}

/**
 * A note may have a text, children or both. The add-on note has just a text, the important
 * information just a list, and the insurance note a text with a button below it.
 */
interface NoteProps {
	title: string;
	text?: string;
	children?: ReactNode;
}

function Note({ title, text, children }: NoteProps) {
	const styles = getStyles(useTheme());
	// `!!` matters for an empty text: `'' && …` would yield the empty string itself, and React
	// Native doesn't accept strings outside of `Text`.
	return (
		<View style={styles.card}>
			<Text accessibilityRole="header" style={styles.heading}>
				{title}
			</Text>
			{!!text && <Text style={styles.text}>{text}</Text>}
			{children}
		</View>
	);
}

/**
 * `columns` is applied on top of `card` and turns its direction into a row, so the card's gap then
 * separates pick-up and drop-off side by side. The page has no horizontal padding here because the
 * component adds it, along with the bottom padding that replaces the vertical one at that edge.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page },
		page: { gap: Space.m, paddingVertical: Space.m },
		card: {
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			gap: Space.m,
			padding: Space.l,
		},
		line: { backgroundColor: colors.line, height: 1 },
		columns: { flexDirection: 'row' },
		heading: { ...Typography.heading, color: colors.text },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		currency: { ...Typography.label, color: colors.mutedText, textAlign: 'center' },
	}),
);
