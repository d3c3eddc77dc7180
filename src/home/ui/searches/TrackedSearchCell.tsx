/*
 * Draws one tracked route as a card with a picture of the destination, the route's name and a row
 * for each alert. The rows are separate buttons, so a tap reports a single alert to the parent,
 * which does the navigating. Prices arrive in hundredths and are converted only where they are
 * displayed. A dimmed placeholder with the same picture height is used while the alerts load.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { PriceChange } from '@/ui/price/PriceChange';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { FittedText } from '@/ui/text/FittedText';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { raisedCard } from '@/ui/theme/raisedCard';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { TrackedSearchGroup } from '../../model/searches/trackedSearches';
import { DestinationPicture } from '../DestinationPicture';

interface Props {
	group: TrackedSearchGroup;
	/**
	 * Gets the alert of the tapped row and not the group, because the alerts of one route differ
	 * in their dates.
	 */
	onPress: (alert: FlightSearchAlert) => void;
}

/** A route with price alerts, and how their prices have changed. */
export function TrackedSearchCell({ group: { data, from, to, url }, onPress }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View {...keptForScreenReaders} style={styles.card}>
			<DestinationPicture style={styles.picture} url={url} />
			<FittedText numberOfLines={2} style={styles.route}>
				{LocalizedStrings.deals.fromToLabel(from, to)}
			</FittedText>
			{data.map((alert) => (
				<DatesRow alert={alert} key={alert.id} onPress={onPress} />
			))}
		</View>
	);
}

/**
 * The whole row is the button, chevron included. Its background changes while it is pressed.
 */
function DatesRow({
	alert,
	onPress,
}: {
	alert: FlightSearchAlert;
	onPress: (alert: FlightSearchAlert) => void;
}) {
	const styles = getStyles(useTheme());
	// A price of 12345 is shown as 123.45. The check before dividing lets a missing price through
	// as it is, since null / 100 would turn it into 0. The difference isn't divided, because
	// PriceChange takes cents.
	const { depart_date, return_date, price, price_diff } = alert;
	return (
		<Pressable
			accessibilityRole="button"
			onPress={() => onPress(alert)}
			style={({ pressed }) => [styles.row, pressed && styles.pressed]}
		>
			<View style={styles.facts}>
				<FittedText numberOfLines={2} style={styles.dates}>
					{DateFormatter.dealsFormat(depart_date, return_date)}
				</FittedText>
				<View style={styles.amounts}>
					<PriceWithCurrencyText price={price && price / 100} style={styles.price} />
					<PriceChange cents={price_diff} />
				</View>
			</View>
			<Picture size={12} source={Images.search.chevron} />
		</Pressable>
	);
}

/** Shown while a card loads. */
export function TrackedSearchCellPlaceholder() {
	// Without a url, and with a bottom padding of 92 in place of the route and its rows. The style
	// coming has to follow card in the array, so that its padding wins.
	const styles = getStyles(useTheme());
	return (
		<View style={[styles.card, styles.coming]}>
			<DestinationPicture style={styles.picture} />
		</View>
	);
}

/**
 * The dates grow into the free width but keep at least 90 points. Once the amounts leave less than
 * that, they move to a second line, where the automatic left margin still holds them at the right
 * edge. The row's minimum height of 44 keeps it easy to hit even with a single line of text.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			...raisedCard(colors),
			paddingBottom: Space.xs,
		},
		coming: { opacity: 0.5, paddingBottom: 92 },
		picture: { height: 100 },
		route: {
			...Typography.heading,
			color: colors.text,
			paddingBottom: Space.xs,
			paddingHorizontal: Space.m,
			paddingTop: Space.m,
		},
		row: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.s,
			minHeight: 44,
			paddingHorizontal: Space.m,
		},
		pressed: { backgroundColor: colors.pressed },
		// Long amounts wrap to their own line.
		facts: {
			alignItems: 'center',
			columnGap: Space.s,
			flex: 1,
			flexDirection: 'row',
			flexWrap: 'wrap',
			paddingVertical: Space.xs,
			rowGap: 2,
		},
		dates: {
			...Typography.label,
			color: colors.mutedText,
			flex: 1,
			minWidth: 90,
		},
		amounts: { alignItems: 'center', flexDirection: 'row', gap: Space.s, marginLeft: 'auto' },
		price: { ...Typography.body, color: colors.text },
	}),
);
