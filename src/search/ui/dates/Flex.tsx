/*
 * Shows the price chart below the calendar, with a header for the dates, length and price of one
 * trip. The points come from the price store, and the chosen dates from the selection store that
 * the calendar uses too. While a finger moves over the chart, the point under it is kept in local
 * state and takes precedence over the selection. Releasing it writes the dates to the selection
 * store, from where they reach the calendar and come back as the selected point.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, Roles, themedStyle, useTheme } from '@/ui/theme/theme';
import type { FlexPrices } from '../../data/dates/FlexPrices';
import { useDatePickerSelectionStore } from '../../data/dates/useDatePickerSelectionStore';
import { type DateSelection, isChoosingReturn } from '../../model/dates/DateSelection';
import type { FlexChartPoint } from '../../model/dates/flexPrices';
import { FlexChart } from './FlexChart';

const { lineGraphPrices, noResults } = LocalizedStrings.calendar;

/**
 * Draws the prices of neighbouring dates as a curve. Dragging a finger shows them, lifting it
 * selects the dates.
 */
export function Flex({ prices }: { prices: FlexPrices }) {
	const styles = getStyles(useTheme());
	const { points, isLoading, hasFailed } = useStore(prices.store);
	const selection = useDatePickerSelectionStore();
	const [dragged, setDragged] = useState<FlexChartPoint>();
	// Has to stay below the hooks, as React needs the same hooks in each render. After a failure
	// the whole chart disappears, header included.
	if (hasFailed) return null;

	// A plain boolean in spite of its name, not a hook. It is true while the return date is still
	// to be chosen; the chart then runs along return dates.
	const useReturns = isChoosingReturn(selection);
	const isChosen = ({ departureDate }: FlexChartPoint) => departureDate === selection.fromDate;
	// While a return is being chosen, the departure alone doesn't single out a point, so nothing
	// is selected until a finger touches the chart. Nothing is selected either if there is no
	// point for the chosen departure.
	const selected = dragged ?? (useReturns ? undefined : points.find(isChosen));

	// Receives points from a lifted finger and from the arrow keys. The dragged point is dropped
	// first, or it would go on hiding the selection. A null return date becomes undefined for the
	// store.
	const choose = ({ departureDate, returnDate }: FlexChartPoint) => {
		setDragged(undefined);
		selection.setDates(departureDate, returnDate ?? undefined);
	};
	// A curve takes at least two points, so a single price is treated like none and shows the "no
	// results" text once loading is over.
	return (
		<View style={styles.fill} testID={TestIDGenerator.DatePicker.Flex.container}>
			<FlexHeader selected={selected} selection={selection} />
			<View style={styles.fill}>
				{isLoading && <LoadingScreen style={styles.loading} />}
				{!isLoading && points.length > 1 && (
					<>
						<FlexChart
							onCancel={() => setDragged(undefined)}
							onChoose={choose}
							onDrag={setDragged}
							points={points}
							selected={selected}
							useReturns={useReturns}
						/>
						<Text style={styles.caption}>{lineGraphPrices}</Text>
					</>
				)}
				{!isLoading && points.length <= 1 && (
					<View style={styles.empty}>
						<Text style={styles.noResults}>{inCapitals(noResults)}</Text>
					</View>
				)}
			</View>
		</View>
	);
}

const testIDs = TestIDGenerator.DatePicker.Flex;

interface HeaderProps {
	/** The point under the finger, or that of the selected dates. */
	selected: FlexChartPoint | undefined;
	selection: DateSelection;
}

/** Dates, length and price of the selected trip. */
function FlexHeader({ selected, selection }: HeaderProps) {
	const styles = getStyles(useTheme());
	// Without a point, the header falls back to the dates of the selection and leaves out the
	// price.
	const departure = selected?.departureDate ?? selection.fromDate;
	const isRoundTrip = selection.type === DatePickerSelectionType.ROUND_TRIP;
	// For a one-way trip the return date stays undefined, even if the point or the selection has
	// one. For a round trip, a point without a return date leaves the selected one in place.
	const comeBack = isRoundTrip ? (selected?.returnDate ?? selection.toDate) : undefined;
	// Asks for the return date until a finger is on the chart; from then on it shows the dates of
	// the point: departure on the 12th alone first, then the 12th with the return date under the
	// finger.
	const dates =
		!selected && isChoosingReturn(selection)
			? LocalizedStrings.calendar.selectReturnDate(DateFormatter.flexFormat(departure))
			: DateFormatter.flexFormat(departure, comeBack);
	// For trips of one day, the library would say "a few seconds".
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

/**
 * Surface colours come from the roles of each theme, as the loading screen has to cover the
 * chart's area in the same colour as its background.
 */
const palette = {
	light: {
		surface: Roles.light.surface,
		caption: Colors.greyblue,
		trip: Colors.greyishBrownSeven,
		price: Colors.greyishBrownEight,
	},
	dark: {
		surface: Roles.dark.surface,
		caption: DarkColors.dark_grey,
		trip: DarkColors.greyishBrownSeven,
		price: Roles.dark.text,
	},
};

/**
 * The caption lies on top of the chart and lets touches through, so that a drag can begin on it.
 * The border and text of the "no results" box have one grey for both themes.
 */
const getStyles = themedStyle(palette, ({ surface, caption, trip, price }) =>
	StyleSheet.create({
		fill: { flex: 1 },
		row: {
			alignItems: 'flex-start',
			flexDirection: 'row',
			gap: 12,
			paddingHorizontal: 14,
			paddingTop: 7,
		},
		trip: { flex: 1 },
		dates: { color: trip, fontFamily: Fonts.medium, fontSize: 13 },
		stay: { color: trip, fontFamily: Fonts.light, fontSize: 10, marginTop: 2 },
		price: { color: price, fontFamily: Fonts.medium, fontSize: 20, textAlign: 'right' },
		loading: { backgroundColor: surface },
		caption: {
			bottom: 6,
			color: caption,
			fontFamily: Fonts.medium,
			fontSize: 9,
			left: 10,
			pointerEvents: 'none',
			position: 'absolute',
		},
		empty: { alignItems: 'center', flex: 1, justifyContent: 'center' },
		noResults: {
			borderColor: Colors.greyish,
			borderWidth: 0.5,
			color: Colors.greyish,
			fontFamily: Fonts.light,
			fontSize: 12,
			padding: 8,
		},
	}),
);
