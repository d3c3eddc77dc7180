/*
 * Draws one row of the flight results: a pressable cell with the timeline, the summary and the
 * price, plus a badge and a coloured stripe for special fares. The kind of fare and the prices are
 * worked out from the trip first, and then decide which parts appear and where the badge goes.
 * `isSameCell` guards the component through `memo`, so a poll that delivers equal trips costs a
 * comparison instead of a render. What a press does is left to the caller, who gets the trip back.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Constants } from '@/core/constants/Constants';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { Trip } from '@/core/trip/Trip';
import { chosen } from '@/ui/buttons/chosen';
import { AirlineIcon } from '@/ui/flights/AirlineIcon';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import { cellPrice, fareKind } from '../../model/cell/fare';
import { FareBadge, fareColors } from './FareBadge';
import { Timeline } from './Timeline';
import { TripPrice, TripSummary } from './TripSummary';

export interface TripCellProps {
	/**
	 * Compared by hash and cost, so after a poll the cell may go on holding the earlier object.
	 */
	trip: Trip;
	/**
	 * Not part of the comparison in `isSameCell`: a cell that skips a render keeps the handler it
	 * had. The trip is passed as an argument, so one handler can serve many cells.
	 */
	onPress: (trip: Trip) => void;
	/** Its details are shown beside the list. */
	isSelected?: boolean;
	/** The departure whose returns are shown. */
	isChosenDeparture?: boolean;
	/** The returns cover the cell. */
	isCovered?: boolean;
	/** Points per minute of the timeline, on wide screens. */
	density?: number;
	/** US cents. */
	separateTicketsSavings?: number;
	/** Shows the airline's logo instead of its name. */
	showsIcon?: boolean;
}

/** Whether the cell would look the same. Its trip may be a new object with equal contents. */
export const isSameCell = (before: TripCellProps, after: TripCellProps) =>
	before.trip.getMetaHash() === after.trip.getMetaHash() &&
	before.trip.getCost() === after.trip.getCost() &&
	before.isSelected === after.isSelected &&
	before.isChosenDeparture === after.isChosenDeparture &&
	before.isCovered === after.isCovered &&
	before.density === after.density &&
	before.separateTicketsSavings === after.separateTicketsSavings;

/** One trip of the results. Each poll creates new trips, but only changed cells render again. */
export const TripCell = memo(function TripCell({
	trip,
	onPress,
	isSelected = false,
	isChosenDeparture = false,
	isCovered = false,
	density,
	separateTicketsSavings,
	showsIcon = false,
}: TripCellProps) {
	const theme = useTheme();
	const styles = getStyles(theme);
	// Falsy for an ordinary fare, which then has no badge, no stripe and no extra space at the
	// top.
	const kind = fareKind(trip);
	// Each of the three can be undefined, and its text is then left out. A chosen departure, for
	// example, shows neither a price nor an amount off.
	const { price, hiddenCitySaving, separateTicketsSaving } = cellPrice(
		trip,
		isChosenDeparture,
		separateTicketsSavings,
	);
	// With no airline in the list `airline` is undefined, and the row shows no logo. With two or
	// more a shared picture stands for them.
	const [airline, ...otherAirlines] = trip.getAirlines();
	// Built once and placed in one of two spots below. Its saving belongs to its own kind, while
	// the price column prefers the saving of separate tickets: with savings of $45 for the hidden
	// city and $99 for separate tickets, the badge says $45 off and $299 is struck above $200.
	const badge = kind && (
		<View style={styles.badge}>
			<FareBadge
				isCovered={isCovered}
				kind={kind}
				saving={kind === 'hiddenCity' ? hiddenCitySaving : separateTicketsSaving}
			/>
		</View>
	);
	// The outer view lets a badge sit beside the pressable and still be positioned over its
	// corner.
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
					<TripPrice price={price} saving={separateTicketsSaving ?? hiddenCitySaving} />
				</View>
				{kind && !DeviceProfile.isPad && (
					<View style={[styles.stripe, { backgroundColor: fareColors[theme][kind] }]} />
				)}
			</Pressable>
			{/* Other badges are buttons, which can't be nested in this one. */}
			{kind !== 'hiddenCity' && badge}
		</View>
	);
}, isSameCell);

/**
 * Points. The cell's left padding includes it on every device, so the content keeps clear of the
 * stripe. Off the iPad it also moves the badge to the right of the stripe.
 */
const STRIPE = 6;

const palette = {
	light: { ...Roles.light, selected: Colors.iceBlue },
	dark: { ...Roles.dark, selected: DarkColors.darkSlateBlue },
};

/**
 * The iPad's frame has a transparent border of 2 points, so selecting a cell colours the border
 * without shifting the content. `framed` sets the bottom colour separately, which overrides
 * `borderColor`, so `selected` has to set both. `pressed` comes last in the cell's style list and
 * wins over the selected background.
 */
const getStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		cell: {
			backgroundColor: colors.surface,
			borderBottomColor: colors.line,
			borderBottomWidth: 1,
			height: Constants.FLIGHT_ITEM_HEIGHT,
			justifyContent: 'center',
			paddingLeft: STRIPE + Space.m,
			paddingRight: 16,
		},
		framed: { borderColor: Colors.transparent, borderWidth: 2, borderBottomColor: colors.line },
		selected: {
			backgroundColor: colors.selected,
			borderBottomColor: colors.action,
			borderColor: colors.action,
		},
		pressed: { backgroundColor: colors.pressed },
		badge: { left: DeviceProfile.isPad ? 0 : STRIPE, position: 'absolute', top: 0 },
		row: { alignItems: 'flex-start', flexDirection: 'row', gap: Space.m },
		content: { alignItems: 'flex-end', flexDirection: 'row', gap: Space.s },
		trip: { flex: 1, gap: Space.s },
		belowBadge: { paddingTop: 16 },
		stripe: { bottom: 0, left: 0, position: 'absolute', top: 0, width: STRIPE },
	}),
);
