/*
 * Renders the head of a car booking's confirmation: a picture, a status line, the reference, the
 * driver's name and, where it applies, a button to cancel. One test of the review's status drives
 * the picture, the header text and the button, so they change together. The component keeps no
 * state and leaves the cancelling itself to its caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { BookingReference } from '@/booking/ui/BookingReference';
import { titleCase } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TextButton } from '@/ui/buttons/TextButton';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { CarReview } from '../../../model/booking/CarReview';

export interface BookingStatusProps {
	review: CarReview;
	/** The reference shown to the traveller. */
	reference: string | number;
	/**
	 * Runs on a press of the cancel button, which exists only for a confirmed booking whose price
	 * has the cancellation method 'online'.
	 */
	onCancel: () => void;
}

const { cars, flights, hotel } = LocalizedStrings;
const texts = cars.booking.confirmation;

export function BookingStatus({ review, reference, onCancel }: BookingStatusProps) {
	const styles = getStyles(useTheme());
	// The driver line needs both names; if either is empty or missing, the whole line is left out.
	const { status, driver, price } = review;
	// Any other status, even a missing one, gets the error picture and the cancelled text.
	const isConfirmed = status === 'CONFIRMED';
	const { reservationSuccess, reservationError } = Images.flightsBook;
	return (
		<View style={styles.column}>
			<Picture source={isConfirmed ? reservationSuccess : reservationError} />
			<Text accessibilityRole="header" style={styles.status}>
				{isConfirmed ? flights.booking.confirmation.header : cars.booking.cancelled}
			</Text>
			<BookingReference reference={reference} title={texts.tripNumber} />
			{!!driver.first_name && !!driver.last_name && (
				<Text style={styles.text}>
					{`${texts.driverName}${driver.first_name} ${driver.last_name}`}
				</Text>
			)}
			{isConfirmed && price.cancellation_method === 'online' && (
				<TextButton onPress={onCancel} title={hotel.booking.cancelReservation} />
			)}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		column: { alignItems: 'center', gap: Space.m },
		status: {
			...Typography.heading,
			color: colors.text,
			textAlign: 'center',
			textTransform: titleCase(),
		},
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
	}),
);
