/*
 * Shows a rental's trip and charges in two arrangements: a screen with the charges held at its
 * foot, and a column that sits beside the booking. Both are put together from the same two private
 * parts, so their content stays alike. The screen finds the booking in its route and follows the
 * store, whereas the column gets the data from its parent.
 */
import type { RouteProp } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { useBottomInset } from '@/ui/screen/useBottomInset';
import { Radius, Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import type { CarBookInfo } from '../../../model/booking/CarBookInfo';
import { feesWithTotal } from '../../../model/booking/charges';
import type { CarBookRoutes } from '../../../routes';
import { CarBlock } from './CarBlock';
import { CarChargesSummary } from './CarChargesSummary';
import { Stops } from './Stops';

/** The trip and its price. Only the trip scrolls. */
export function TripDetails({ route }: { route: RouteProp<CarBookRoutes, 'TripDetails'> }) {
	const styles = getStyles(useTheme());
	// Selecting bookInfo alone means that other changes in the store, such as a newly typed driver
	// name, do not render this screen again.
	const bookInfo = useStore(route.params.booking.value, (state) => state.bookInfo);
	// This calls a hook, so it has to stay above the early return; otherwise the number of hooks
	// would change once bookInfo arrives.
	const paddingBottom = Space.m + useBottomInset();
	if (!bookInfo) return null;
	// The foot is as high as its content up to 65% of the screen, and beyond that its own
	// scrolling reaches the rest. Its flexGrow of 0 keeps it from claiming free space, which goes
	// to the trip.
	return (
		<View style={styles.screen}>
			<ScrollView contentContainerStyle={styles.page} style={styles.trip}>
				<Trip bookInfo={bookInfo} />
			</ScrollView>
			<ScrollView alwaysBounceVertical={false} style={styles.foot}>
				<View style={[styles.page, { paddingBottom }]}>
					<Charges bookInfo={bookInfo} />
				</View>
			</ScrollView>
		</View>
	);
}

interface Props {
	bookInfo: CarBookInfo;
}

/** The same as a column beside the booking. */
export function TripDetailsColumn({ bookInfo }: Props) {
	const styles = getStyles(useTheme());
	return (
		<>
			<Trip bookInfo={bookInfo} />
			<View style={styles.card}>
				<Charges bookInfo={bookInfo} />
			</View>
		</>
	);
}

function Trip({ bookInfo: { pickup, dropoff, car, company } }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.card}>
			<Stops dropoff={dropoff} pickup={pickup} />
			<View style={styles.line} />
			<CarBlock car={car} company={company} />
		</View>
	);
}

/**
 * Setting hasDueNow here asks for the due-now row in both arrangements. The stops are handed over
 * because the charge rows are worked out from them as well as from the price.
 */
const Charges = ({ bookInfo }: Props) => (
	<CarChargesSummary
		dropoff={bookInfo.dropoff}
		fees={feesWithTotal(bookInfo.price)}
		hasDueNow
		pickup={bookInfo.pickup}
		price={bookInfo.price}
	/>
);

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { backgroundColor: colors.page, flex: 1 },
		trip: { flex: 1 },
		/** On wide screens the content is a centred column. */
		page: { alignSelf: 'center', maxWidth: 700, padding: Space.m, width: '100%' },
		/** The limit keeps the trip visible with large text on small phones. */
		foot: {
			backgroundColor: colors.surface,
			borderTopColor: colors.line,
			borderTopWidth: StyleSheet.hairlineWidth,
			flexGrow: 0,
			maxHeight: '65%',
		},
		card: {
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			gap: Space.l,
			marginBottom: Space.m,
			padding: Space.l,
		},
		line: { backgroundColor: colors.line, height: 1 },
	}),
);
