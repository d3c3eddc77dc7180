/*
 * Draws a row for one tracked search, and the column titles that stand above such rows. The row
 * keeps no state of its own: it shows the alert it is given and reports a tap by passing the
 * alert's id to one of three callbacks, so changes arrive as a new `alert`. Row and titles share
 * the widths in `columns`, which keeps a title above its values. The row height is fixed and grows
 * with the system's font size; the list of favorites relies on it for its layout.
 */
import { PixelRatio, Pressable, StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { ToggleSwitch } from '@/ui/forms/ToggleSwitch';
import { PriceChange } from '@/ui/price/PriceChange';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { FittedText } from '@/ui/text/FittedText';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { deals, favorites } = LocalizedStrings;

/** Includes the line below the row. */
export const itemHeight = 88 * Math.max(1, PixelRatio.getFontScale());

/** "New York to Paris" */
export const routeOf = ({ src_city, dst_city }: FlightSearchAlert) =>
	deals.fromToLabel(src_city ?? '', dst_city ?? '');

interface Props {
	alert: FlightSearchAlert;
	/**
	 * The callbacks get the id rather than the alert, so the parent looks up the alert in its own
	 * list when the tap comes.
	 */
	onPress: (id: number) => void;
	onToggle: (id: number) => void;
	onDelete: (id: number) => void;
}

/** A tracked search with its price and the last change of it. */
export function Favorite({ alert, onPress, onToggle, onDelete }: Props) {
	const styles = getStyles(useTheme());
	// `price` is in cents and is divided for display, so 12345 is shown from 123.45. A missing
	// price or a price of 0 passes through `&&` undivided. `price_diff` is handed on in cents.
	const { id, enabled, depart_date, return_date, price } = alert;
	// The route also names the switch and the delete button for screen readers, which tells the
	// controls of one row from those of the next. A missing city leaves its place in the label
	// empty.
	const route = routeOf(alert);
	return (
		<View style={styles.row}>
			<View style={styles.toggle}>
				<ToggleSwitch label={route} onChange={() => onToggle(id)} value={enabled} />
			</View>
			<Pressable
				accessibilityRole="button"
				onPress={() => onPress(id)}
				style={({ pressed }) => [styles.search, pressed && styles.pressed]}
			>
				<View style={styles.texts}>
					<FittedText numberOfLines={2} style={styles.route}>
						{route}
					</FittedText>
					<FittedText numberOfLines={2} style={styles.dates}>
						{DateFormatter.dealsFormat(depart_date, return_date)}
					</FittedText>
				</View>
				<View style={styles.amounts}>
					<PriceWithCurrencyText price={price && price / 100} style={styles.price} />
					<View style={styles.change}>
						<PriceChange cents={alert.price_diff} />
					</View>
				</View>
			</Pressable>
			<Pressable
				accessibilityLabel={`${favorites.trackedSearchesDeleteAlertConfirm} ${route}`}
				accessibilityRole="button"
				onPress={() => onDelete(id)}
				style={({ pressed }) => [styles.delete, pressed && styles.pressed]}
			>
				<Text style={styles.cross}>✕</Text>
			</Pressable>
		</View>
	);
}

/** Column titles above the first alert. */
export function FavoriteHeader() {
	// Needs no props and gets its theme itself, so the list can take the component as it is.
	const styles = getStyles(useTheme());
	const { tracking, price, change } = favorites.header;
	return (
		<View style={styles.header}>
			<FittedText style={[styles.label, styles.trackingLabel]}>{tracking}</FittedText>
			<FittedText style={[styles.label, styles.priceLabel]}>{price}</FittedText>
			<FittedText style={[styles.label, styles.changeLabel]}>{change}</FittedText>
		</View>
	);
}

/** The price column has no fixed width, because small phones need the space for the route. */
const columns = { toggle: 64, change: 56, delete: 44 };

/**
 * The header repeats the widths of the row. The tracking title has a margin of `Space.s` and a
 * minimum width of 64 less that margin, together the 64 of the toggle column. The change title
 * reaches 56 in the same way, and the padding of 44 on the right stands in for the delete button,
 * which has no title. A new width therefore belongs in `columns`, not in a single style.
 * `marginLeft: 'auto'` keeps the amounts at the right edge even on a line of their own.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: {
			alignItems: 'stretch',
			backgroundColor: colors.surface,
			borderBottomColor: colors.line,
			borderBottomWidth: 1,
			flexDirection: 'row',
			height: itemHeight,
		},
		toggle: { alignItems: 'center', justifyContent: 'center', width: columns.toggle },
		// Wraps the amounts onto their own line if they don't fit beside the route.
		search: {
			alignContent: 'center',
			alignItems: 'center',
			flex: 1,
			flexDirection: 'row',
			flexWrap: 'wrap',
		},
		pressed: { backgroundColor: colors.pressed },
		texts: { flex: 1, gap: Space.xs, minWidth: 120 },
		route: { ...Typography.body, color: colors.text, fontFamily: Fonts.bold },
		dates: { ...Typography.label, color: colors.mutedText },
		amounts: { alignItems: 'center', flexDirection: 'row', marginLeft: 'auto' },
		price: {
			...Typography.body,
			color: colors.text,
			maxWidth: 108,
			paddingLeft: Space.s,
			textAlign: 'right',
		},
		change: { alignItems: 'flex-end', minWidth: columns.change, paddingLeft: Space.xs },
		delete: { alignItems: 'center', justifyContent: 'center', width: columns.delete },
		cross: { color: colors.mutedText, fontSize: 16 },

		header: {
			backgroundColor: colors.surface,
			flexDirection: 'row',
			paddingRight: columns.delete,
			paddingTop: Space.m,
		},
		label: {
			color: colors.mutedText,
			fontFamily: Fonts.medium,
			fontSize: 10,
			textAlign: 'right',
			textTransform: 'uppercase',
		},
		// Can overlap the column of the routes, which has no title.
		trackingLabel: { marginLeft: Space.s, minWidth: columns.toggle - Space.s },
		priceLabel: { flex: 1, marginLeft: Space.s },
		changeLabel: { marginLeft: Space.s, minWidth: columns.change - Space.s },
	}),
);
