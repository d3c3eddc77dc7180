/*
 * Draws one trip as a pressable row with airline icon, timeline, summary and price, plus a badge
 * and a coloured stripe for a special kind of fare. The kind and the prices are worked out here
 * from the trip and handed down to the parts. As isSameCell decides whether new props lead to a
 * new drawing, anything that changes what is drawn here has to count there too.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Config } from '@/core/config/Config';
import { Constants } from '@/core/constants/Constants';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { chosen } from '@/ui/buttons/chosen';
import { AirlineIcon } from '@/ui/flights/AirlineIcon';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { themedStyle, useTheme } from '@/ui/theme/theme';
import { cellPrice, fareKind } from '../../model/cell/fare';
import { FareBadge } from './FareBadge';
import type { FlightCellProps } from './FlightCellProps';
import { fareColors } from './fareColors';
import { isSameCell } from './isSameCell';
import { Timeline } from './Timeline';
import { TripPrice } from './TripPrice';
import { TripSummary } from './TripSummary';

/** One trip of the results. Each poll makes all trips anew: only those that say something else are drawn again. */
export const FlightCell = memo(function FlightCell({
	trip,
	onPress,
	isSelected = false,
	isChosenDeparture = false,
	isCovered = false,
	density,
	separateTicketsSavings,
}: FlightCellProps) {
	const theme = useTheme();
	const styles = getStyles(theme);
	// A trip without a special kind gets no badge, no stripe and no extra padding at the top.
	const kind = fareKind(trip);
	// The savings prop is in US cents but the badge takes whole dollars, so cellPrice has to
	// return dollars: nothing is converted after it.
	const { price, struckPrice, hiddenCitySaving, separateTicketsSaving } = cellPrice(
		trip,
		isChosenDeparture,
		separateTicketsSavings,
	);
	// With the icons switched off, the summary is asked to name the airline instead.
	const showsIcon = Config.getBooleanValue('isAirlineIconEnabled');
	// One airline shows its own icon, several share a common one, and an empty list shows none.
	const [airline, ...otherAirlines] = trip.getAirlines();
	// The badge is positioned absolutely and takes no room in the row, which is why the content
	// gets the belowBadge padding.
	const badge = kind && (
		<View style={styles.badge}>
			<FareBadge
				isCovered={isCovered}
				kind={kind}
				saving={kind === 'hiddenCity' ? hiddenCitySaving : separateTicketsSaving}
			/>
		</View>
	);
	// The outer view lets a badge that is a button lie beside the cell's button instead of inside
	// it.
	return (
		<View>
			<Pressable
				accessibilityRole="button"
				aria-hidden={isCovered}
				disabled={isCovered}
				onPress={() => onPress(trip)}
				style={({ pressed }) => [
					styles.cell,
					DeviceProfile.isPad && styles.framed,
					isSelected && styles.selected,
					pressed && styles.pressed,
				]}
				testID={TestIDGenerator.Flights.cell}
				{...chosen(isSelected || isChosenDeparture)}
			>
				{kind === 'hiddenCity' && badge}
				<View style={[styles.content, kind && styles.belowBadge]}>
					<View style={styles.trip}>
						<View style={styles.row}>
							{showsIcon &&
								(otherAirlines.length > 0 ? (
									<Picture size={24} source={Images.flights.airlines.multi} />
								) : (
									airline && <AirlineIcon code={airline} />
								))}
							<Timeline density={density} trip={trip} />
						</View>
						<TripSummary namesAirline={!showsIcon} trip={trip} />
					</View>
					<TripPrice price={price} struckPrice={struckPrice} />
				</View>
				{kind && !DeviceProfile.isPad && (
					<View style={[styles.stripe, { backgroundColor: fareColors[theme][kind] }]} />
				)}
			</Pressable>
			{/* The others are buttons of their own. */}
			{kind !== 'hiddenCity' && badge}
		</View>
	);
}, isSameCell);

/**
 * The stripe's width is also part of the cell's left padding: 6 + 12 = 18 points. On an iPad the
 * stripe is not drawn and the badge moves to 0, but the padding stays.
 */
const STRIPE = 6;

const palette = {
	light: {
		background: Colors.white,
		pressed: Colors.whitePressed,
		selected: Colors.iceBlue,
		separator: Colors.whiteSix,
	},
	dark: {
		background: DarkColors.white,
		pressed: DarkColors.whitePressed,
		selected: DarkColors.darkSlateBlue,
		separator: DarkColors.pinkishGreySeven,
	},
};

/**
 * Later styles win, so pressed covers the selected background. The frame on an iPad has its 2
 * point border from the start, mostly transparent, so selecting a cell colours it without moving
 * the content.
 */
const getStyles = themedStyle(palette, ({ background, pressed, selected, separator }) =>
	StyleSheet.create({
		cell: {
			backgroundColor: background,
			borderBottomColor: separator,
			borderBottomWidth: 1,
			height: Constants.FLIGHT_ITEM_HEIGHT,
			justifyContent: 'center',
			paddingLeft: STRIPE + 12,
			paddingRight: 16,
		},
		framed: { borderColor: Colors.transparent, borderWidth: 2, borderBottomColor: separator },
		selected: {
			backgroundColor: selected,
			borderBottomColor: Colors.clearBlueTwo,
			borderColor: Colors.clearBlueTwo,
		},
		pressed: { backgroundColor: pressed },
		badge: { left: DeviceProfile.isPad ? 0 : STRIPE, position: 'absolute', top: 0 },
		row: { alignItems: 'flex-start', flexDirection: 'row', gap: 12 },
		content: { alignItems: 'flex-end', flexDirection: 'row' },
		trip: { flex: 1, gap: 8 },
		belowBadge: { paddingTop: 16 },
		stripe: { bottom: 0, left: 0, position: 'absolute', top: 0, width: STRIPE },
	}),
);
