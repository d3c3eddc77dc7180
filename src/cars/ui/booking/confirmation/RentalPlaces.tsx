/*
 * Shows where a rental car is collected and returned, followed by a note on cancellation if the
 * price calls for one. Stops that count as the same location merge into one entry under a shared
 * title, with the address taken from the pick-up stop. Otherwise each stop gets its own entry from
 * the same private component.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { CarReview } from '../../../model/booking/CarReview';
import {
	addressOfDesk,
	getCarLocationAddress,
	isSameLocation,
	type RentalStop,
} from '../../../model/RentalLocation';
import { CancellationNote } from '../../car/CancellationNote';

type Props = Pick<CarReview, 'pickup' | 'dropoff' | 'price'>;

const texts = LocalizedStrings.cars.card;

/** The pick-up and drop-off places, and whether the booking can be cancelled. */
export function RentalPlaces({ pickup, dropoff, price }: Props) {
	// allow_cancellation decides whenever it is set, even to false; free_cancellation stands in
	// only for null or undefined. So false with free true shows no note, while undefined with free
	// true does.
	const { allow_cancellation, free_cancellation } = price;
	return (
		<>
			{isSameLocation(pickup, dropoff) ? (
				<Place stop={pickup} title={texts.pickupAndDropoff} />
			) : (
				<>
					<Place stop={pickup} title={texts.pickup} />
					<Place stop={dropoff} title={texts.dropoff} />
				</>
			)}
			{(allow_cancellation ?? free_cancellation) && <CancellationNote isFree={free_cancellation} />}
		</>
	);
}

function Place({ title, stop }: { title: string; stop: RentalStop }) {
	const styles = getStyles(useTheme());
	// An airport may have several desks of a company.
	const address = stop.airport ? addressOfDesk(stop) : '';
	// An empty desk address, as for a stop outside an airport, adds no third line.
	return (
		<View>
			<Text style={styles.label}>{title}</Text>
			<Text style={styles.text}>{getCarLocationAddress(stop)}</Text>
			{!!address && <Text style={styles.text}>{address}</Text>}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		label: { ...Typography.label, color: colors.mutedText },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20 },
	}),
);
