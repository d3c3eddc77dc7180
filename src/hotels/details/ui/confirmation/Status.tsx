/*
 * Draws the card at the top of a reservation: a picture, a title, the number and perhaps a cancel
 * button. The status text is looked up in a table that supplies the picture and title for known
 * statuses, and any other status is shown as it is, without a picture.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BookingReference } from '@/booking/ui/BookingReference';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TextButton } from '@/ui/buttons/TextButton';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	/**
	 * Ends up on the card itself, so the screen can move the focus there after a booking.
	 */
	ref?: Ref<View>;
	/** "Confirmed", "Cancelled" or another status in the hotel's own words. */
	statusText: string;
	/**
	 * Comes from the loaded reservation or, before that, from the route's params.
	 */
	bookingNumber: number | string;
	/** Absent when the reservation can't be cancelled. */
	onCancel?: () => void;
}

const { cars, hotel, flights } = LocalizedStrings;
const { reservationSuccess, reservationError } = Images.flightsBook;

/**
 * The keys are compared exactly, including upper and lower case.
 */
const looks = new Map([
	['Confirmed', { picture: reservationSuccess, title: flights.booking.confirmation.header }],
	['Cancelled', { picture: reservationError, title: cars.booking.cancelled }],
]);

/** Status and number of a reservation. */
export function Status({ ref, statusText, bookingNumber, onCancel }: Props) {
	const styles = getStyles(useTheme());
	// The default applies when the table has no entry: "Pending" would give no picture and the
	// title "Pending".
	const { picture, title = statusText } = looks.get(statusText) ?? {};
	return (
		<View ref={ref} style={styles.card}>
			{picture && <Picture source={picture} />}
			<Text accessibilityRole="header" style={styles.title}>
				{title}
			</Text>
			<BookingReference reference={bookingNumber} title={hotel.booking.statusTitle} />
			{onCancel && <TextButton onPress={onCancel} title={hotel.booking.cancelReservation} />}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			gap: Space.m,
			marginBottom: Space.m,
			padding: Space.l,
		},
		title: { ...Typography.heading, color: colors.text, textAlign: 'center' },
	}),
);
