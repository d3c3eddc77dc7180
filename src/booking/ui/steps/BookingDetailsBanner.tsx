/*
 * Shows a summary of the booked trip for flights, hotels and cars. Each exported banner turns its
 * own data into one or two titles and leaves the layout to the shared `BookingDetailsBanner`. Much
 * of the formatting decides where a line may break, so that dates and times stay in one piece on
 * narrow screens.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

type Props = {
	header: string;
	title1: string;
	/**
	 * If undefined or empty, the separator is left out as well.
	 */
	title2?: string;
	type: 'flights' | 'hotels' | 'cars';
	buttonTitle?: string;
	onPress: () => void;
};

const { flights, hotel } = LocalizedStrings;

/** The booked trip at the top of a checkout, with a button for its details. */
function BookingDetailsBanner({
	header,
	title1,
	title2,
	type,
	buttonTitle = flights.booking.viewDetailsButton,
	onPress,
}: Props) {
	const styles = getStyles(useTheme());
	// Hotels have the header in bold, flights and cars the first title.
	const isHotel = type === 'hotels';
	// The separator ends in an ordinary space after non-breaking ones, so a line can break after
	// the bar but not before it.
	return (
		<View style={styles.row}>
			<View {...keptForScreenReaders} style={styles.texts}>
				<Text style={[styles.text, isHotel && styles.bold]}>{header}</Text>
				<Text style={[styles.text, !isHotel && styles.bold]}>
					{title1}
					{!!title2 && (
						<>
							<Text style={styles.separator}>{'\u00a0\u00a0|\u00a0 '}</Text>
							<Text style={styles.text}>{title2}</Text>
						</>
					)}
				</Text>
			</View>
			<Button isPrimary={false} onPress={onPress} style={styles.button} text={buttonTitle} />
		</View>
	);
}

type FlightProps = {
	srcCode: string;
	dstCode: string;
	/** Departure times of the first flights in both directions. */
	fromDate?: string;
	toDate?: string;
	onPress: () => void;
};

export function FlightsBookingDetailsBanner({
	srcCode,
	dstCode,
	fromDate,
	toDate,
	onPress,
}: FlightProps) {
	// The date at the airport, regardless of the device's time zone.
	const day = (time: string) => time.slice(0, 10);
	// `day` keeps the first ten characters: "YYYY-MM-DDT23:40" becomes "YYYY-MM-DD". Without
	// `fromDate` there is no second title, even if `toDate` is set.
	return (
		<BookingDetailsBanner
			header={flights.booking.tripDetailsTitle}
			onPress={onPress}
			title1={`${srcCode} - ${dstCode}`}
			title2={fromDate && DateFormatter.suggestionsFormat(day(fromDate), toDate && day(toDate))}
			type="flights"
		/>
	);
}

type HotelProps = {
	/** "YYYY-MM-DD" */
	fromDate: string;
	toDate?: string;
	headerTitle?: string;
	/**
	 * Has no default here: undefined is passed on, and the shared banner fills in its own text.
	 */
	buttonTitle?: string;
	onPress: () => void;
};

export function HotelBookingDetailsBanner({
	fromDate,
	toDate,
	headerTitle = hotel.booking.roomInformation.title,
	buttonTitle,
	onPress,
}: HotelProps) {
	// Lines only break between the two dates.
	const day = (name: string, date: string) =>
		`${name}: ${DateFormatter.hotelDetailsFormat(date)}`
			.replaceAll(' ', '\u00a0')
			.replaceAll('-', '\u2011');
	// Without `toDate`, only the check-in is shown.
	return (
		<BookingDetailsBanner
			buttonTitle={buttonTitle}
			header={headerTitle}
			onPress={onPress}
			title1={day(hotel.booking.checkin, fromDate)}
			title2={toDate && day(hotel.booking.checkout, toDate)}
			type="hotels"
		/>
	);
}

type CarProps = {
	pickupLocation: string;
	/** Set if the car is returned to another place. */
	dropoffLocation?: string;
	pickupDate: string;
	pickupTime: string;
	dropoffDate: string;
	dropoffTime: string;
	onPress: () => void;
};

export function CarBookingDetailsBanner({
	pickupLocation,
	dropoffLocation,
	pickupDate,
	pickupTime,
	dropoffDate,
	dropoffTime,
	onPress,
}: CarProps) {
	// The set drops a repeated place: "A" and "A" give "A", while "A" and "B" give "A - B". An
	// empty `dropoffLocation` counts as the same place.
	const places = new Set([pickupLocation, dropoffLocation || pickupLocation]);
	// Only the spaces within a moment become non-breaking. Those around the joining hyphen stay
	// ordinary, so a line can break between pickup and return.
	const moments = [
		DateFormatter.carHeaderDateTimeFormat(pickupDate, pickupTime),
		DateFormatter.carHeaderDateTimeFormat(dropoffDate, dropoffTime),
	].map((moment) => moment.replaceAll(' ', '\u00a0'));
	return (
		<BookingDetailsBanner
			header={LocalizedStrings.cars.booking.header.title.tripDetails}
			onPress={onPress}
			title1={[...places].join(' - ')}
			title2={moments.join(' - ')}
			type="cars"
		/>
	);
}

/**
 * `texts` takes the width that the button leaves, so long titles wrap beside it.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			flexDirection: 'row',
			gap: Space.m,
			marginBottom: Space.m,
			padding: Space.m,
		},
		texts: { flex: 1, gap: Space.xs },
		text: { ...Typography.body, color: colors.text },
		bold: { fontFamily: Fonts.bold },
		separator: { color: colors.mutedText },
		button: { borderRadius: Radius.medium, height: 32 },
	}),
);
