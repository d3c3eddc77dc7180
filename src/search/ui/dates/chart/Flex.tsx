/*
 * Shows the price curve with a header above it, or in the curve's place a loading view or a note
 * that there are no results. Points come from the price store and dates from the selection store;
 * a drag lives in local state until the finger chooses, and choosing writes back to the selection.
 * When the prices have failed, header and curve both disappear.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { isChoosingReturn } from '@/search/model/dates/DateSelection';
import type { FlexChartPoint } from '@/search/model/dates/flexPrices';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import type { FlexPrices } from '../../../data/dates/FlexPrices';
import { useDatePickerSelectionStore } from '../../../data/dates/useDatePickerSelectionStore';
import { FlexChart } from './FlexChart';
import { FlexHeader } from './FlexHeader';

const { lineGraphPrices, noResults } = LocalizedStrings.calendar;

/** The prices of neighbouring dates as a curve. A finger reads it and, on leaving it, chooses the dates. */
export function Flex({ prices }: { prices: FlexPrices }) {
	const styles = getStyles(useTheme());
	const { points, isLoading, hasFailed } = useStore(prices.store);
	const selection = useDatePickerSelectionStore();
	// The point under the finger; undefined while nothing is dragged, which lets the chosen dates
	// show again.
	const [dragged, setDragged] = useState<FlexChartPoint>();
	// Must stay below the hooks: React needs them called in the same order on each render.
	if (hasFailed) return null;

	const useReturns = isChoosingReturn(selection);
	const isChosen = ({ departureDate }: FlexChartPoint) => departureDate === selection.fromDate;
	// The finger wins over the stored choice. While a return date is still to be chosen, nothing
	// is marked until the finger points at something.
	const selected = dragged ?? (useReturns ? undefined : points.find(isChosen));

	// A point without a return date passes undefined to setDates, never null.
	const choose = ({ departureDate, returnDate }: FlexChartPoint) => {
		setDragged(undefined);
		selection.setDates(departureDate, returnDate ?? undefined);
	};
	// The curve is drawn from two points up: with 0 or 1 the note takes its place, and neither
	// shows while loading.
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

const palette = {
	light: { background: Colors.white, caption: Colors.greyblue, noResults: Colors.greyish },
	dark: { background: DarkColors.white, caption: DarkColors.dark_grey, noResults: Colors.greyish },
};

const getStyles = themedStyle(palette, ({ background, caption, noResults }) =>
	StyleSheet.create({
		fill: { flex: 1 },
		loading: { backgroundColor: background },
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
			borderColor: noResults,
			borderWidth: 0.5,
			color: noResults,
			fontFamily: Fonts.light,
			fontSize: 12,
			padding: 8,
		},
	}),
);
