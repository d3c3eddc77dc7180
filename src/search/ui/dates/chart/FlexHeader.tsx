/*
 * Puts the chart's point, or failing that the selected dates, into two lines of text, with the
 * point's price beside them. Without a point there is no price to show, and that corner stays
 * empty. Nothing here changes the selection, so dragging over the chart alters the words alone.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { isChoosingReturn } from '@/search/model/dates/DateSelection';
import type { FlexChartPoint } from '@/search/model/dates/flexPrices';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import type { DateSelection } from '../../../model/dates/DateSelection';

const testIDs = TestIDGenerator.DatePicker.Flex;

interface Props {
	/** The point under the finger or of the chosen dates. */
	selected: FlexChartPoint | undefined;
	selection: DateSelection;
}

/** Dates, length and price of the trip that the chart points at. */
export function FlexHeader({ selected, selection }: Props) {
	const styles = getStyles(useTheme());
	// A finger on 2025-05-07 shows that date even though fromDate is still 2025-05-03.
	const departure = selected?.departureDate ?? selection.fromDate;
	const isRoundTrip = selection.type === DatePickerSelectionType.ROUND_TRIP;
	// Stays undefined for a one-way trip, even if a toDate is left in the selection, and for a
	// round trip whose return is not known yet.
	const comeBack = isRoundTrip ? (selected?.returnDate ?? selection.toDate) : undefined;
	// A point brings dates of its own, so the request to select a return date appears only without
	// one.
	const dates =
		!selected && isChoosingReturn(selection)
			? LocalizedStrings.calendar.selectReturnDate(DateFormatter.flexFormat(departure))
			: DateFormatter.flexFormat(departure, comeBack);
	// The library calls a trip of one day "a few seconds".
	const stay = departure === comeBack ? '' : DateFormatter.timeSpanFormat(departure, comeBack);
	return (
		<View style={styles.row}>
			<View style={styles.trip}>
				<Text numberOfLines={1} style={styles.dates} testID={testIDs.dateRange}>
					{dates}
				</Text>
				<Text numberOfLines={1} style={styles.stay}>
					{inCapitals(stay)}
				</Text>
			</View>
			{selected && (
				<PriceWithCurrencyText price={selected.price} style={styles.price} testID={testIDs.price} />
			)}
		</View>
	);
}

const palette = {
	light: { text: Colors.greyishBrownSeven, price: Colors.greyishBrownEight },
	dark: { text: DarkColors.greyishBrownSeven, price: DarkColors.marine },
};

/**
 * The trip column takes the free width, so long dates are cut to one line and the price keeps its
 * room.
 */
const getStyles = themedStyle(palette, ({ text, price }) =>
	StyleSheet.create({
		row: {
			alignItems: 'flex-start',
			flexDirection: 'row',
			gap: 12,
			paddingHorizontal: 14,
			paddingTop: 7,
		},
		trip: { flex: 1 },
		dates: { color: text, fontFamily: Fonts.medium, fontSize: 13 },
		stay: { color: text, fontFamily: Fonts.light, fontSize: 10, marginTop: 2 },
		price: { color: price, fontFamily: Fonts.medium, fontSize: 20, textAlign: 'right' },
	}),
);
