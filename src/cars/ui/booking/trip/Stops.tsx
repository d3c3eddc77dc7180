/*
 * Shows the pick-up and the drop-off next to each other, each with its date, time and address. If
 * opening hours are known for a stop, a link shows them in a sheet. The hours are turned into text
 * before the link is drawn, so an empty result is enough to hide it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Moment } from '@/ui/checkout/Moment';
import { showSheet } from '@/ui/popups/Sheet';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { ContractStop } from '../../../model/booking/CarBookInfo';
import { getCarLocationAddress } from '../../../model/RentalLocation';
import { HoursOfOperationOverlay } from './overlays';

interface Props {
	pickup: ContractStop;
	dropoff: ContractStop;
}

const { card, booking } = LocalizedStrings.cars;

/** The places and times of pick-up and drop-off, side by side. */
export const Stops = ({ pickup, dropoff }: Props) => (
	<View style={styles.columns}>
		<Stop stop={pickup} title={card.pickup} type="pick-up" />
		<Stop stop={dropoff} title={card.dropoff} type="dropoff" />
	</View>
);

interface StopProps {
	title: string;
	stop: ContractStop;
	/**
	 * Not displayed here; it lets the sheet choose between its two titles.
	 */
	type: 'pick-up' | 'dropoff';
}

function Stop({ title, stop, type }: StopProps) {
	const themed = getStyles(useTheme());
	const { date, time } = stop;
	const hours = hoursOf(stop);
	// The time is formatted together with the date, so a stop that has a time but no date shows
	// neither.
	return (
		<Moment
			date={date ? DateFormatter.carDetailsDateFormat(date) : undefined}
			time={date && time ? DateFormatter.carHeaderTimeFormat(date, time) : undefined}
			title={title}
		>
			<Text style={themed.text}>{getCarLocationAddress(stop)}</Text>
			{!!hours && (
				<Text
					accessibilityRole="button"
					onPress={() =>
						showSheet(<HoursOfOperationOverlay hoursOfOperation={hours} type={type} />)
					}
					style={themed.link}
				>
					{booking.details.hoursOfOperation}
				</Text>
			)}
		</Moment>
	);
}

/**
 * Gives one line per time range, with opening and closing time joined by ' - '. A desk that closes
 * at noon has two ranges and so gets two lines. The times are formatted for the stop's own date;
 * without a date the result is falsy, and without ranges it is an empty string, and both hide the
 * link.
 */
const hoursOf = ({ date, operation_hours }: ContractStop) =>
	date &&
	operation_hours
		.map(({ open, close }) =>
			[open, close].map((time) => DateFormatter.carHeaderTimeFormat(date, time)).join(' - '),
		)
		.join('\n');

/**
 * These styles use no theme colours, so they are created once, apart from the themed ones.
 */
const styles = StyleSheet.create({
	columns: { flexDirection: 'row', gap: Space.l },
});

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
		link: {
			...Typography.body2,
			color: colors.accent,
			lineHeight: 20,
			textDecorationLine: 'underline',
		},
	}),
);
