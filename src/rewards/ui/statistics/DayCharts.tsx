/*
 * Shows the income or the clicks of a period, with buttons for a week or a month and for the
 * periods before and after. The rows and the visible window come in through `charts`. The buttons
 * only ask for another window with `show`, and the new rows arrive by the same way. The picked day
 * is an index kept here, set by the chart and passed back to it. The total is summed from the rows
 * at hand and also goes into the chart's summary.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { convertPrice } from '@/core/prices/convertPrice';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { FittedText } from '@/ui/text/FittedText';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { Statistics } from '../../data/statistics/useStatistics';
import { lastWeekOf, monthAround } from '../../model/statistics/ChartWindow';
import { clicksOf, sum } from '../../model/statistics/chartRows';
import { ClicksChart } from './ClicksChart';
import { column } from './chartsWidth';
import { IncomeChart } from './IncomeChart';
import { PeriodRow } from './PeriodRow';

const { hotel, rewards: texts } = LocalizedStrings;

const recordTap = (name: string) => AnalyticsHelper.addTapButtonEvent(name, 'Statistics');

interface Props {
	type: 'income' | 'clicks';
	charts: Statistics['charts'];
}

/** A chart, with buttons for other days. */
export function DayCharts({ type, charts }: Props) {
	const styles = getStyles(useTheme());
	const { currency_code, currency_rate } = useUserCurrencyContext();
	const [picked, pick] = useState<number>();
	// Missing rows count as empty lists, so the charts and sums below need no check of their own.
	const { income = [], clicks = [], days, window, isLoading, show } = charts;
	// Without a window the weekly button appears active, and both buttons then record the tap but
	// load nothing.
	const isWeekly = window?.isWeekly ?? true;

	// A tap on the mode that is already active is recorded, but doesn't load the same days again.
	const showWeek = () => {
		recordTap('weekly_data');
		if (window && !isWeekly) show(lastWeekOf(window));
	};
	const showMonth = () => {
		recordTap('monthly_data');
		if (window && isWeekly) show(monthAround(window));
	};

	// Income is added up first and converted once, with the user's rate and currency. Seven days
	// of 2 give 14 before the conversion.
	const total =
		type === 'clicks'
			? String(sum(clicks.map(clicksOf)))
			: convertPrice(
					sum(income.map(({ value }) => value)),
					{ showCents: true },
					currency_rate,
					currency_code,
				);
	// Only the total gives way to the loading text. The range stays beside it, so the user can see
	// which days it belongs to.
	const shownTotal = isLoading ? hotel.loading : total;
	const range =
		days &&
		texts.statsTotalOnDay(
			DateFormatter.hotelDetailsFormat(days.start),
			DateFormatter.hotelDetailsFormat(days.end),
		);
	// The comparison with undefined matters because the first day has index 0, which is falsy. An
	// index beyond the rows gives undefined, and the text above the chart is then empty, as it is
	// when no day is picked.
	const pickedClicks = type === 'clicks' && picked !== undefined && clicks[picked];
	// These props are the same for both charts. The fallback keeps the word "undefined" out of the
	// summary while the days are unknown.
	const chart = { isWeekly, onPick: pick, picked, summary: `${range ?? ''}${shownTotal}` };
	return (
		<View style={[styles.charts, column]}>
			<View style={styles.modes}>
				<FittedText style={styles.picked}>
					{pickedClicks ? texts.statsChartTotalClicks(clicksOf(pickedClicks)) : ''}
				</FittedText>
				<View accessibilityRole="radiogroup" style={styles.choice}>
					<ModeButton isActive={isWeekly} onPress={showWeek} title={texts.statsWeekly} />
					<Text style={styles.bar}>|</Text>
					<ModeButton isActive={!isWeekly} onPress={showMonth} title={texts.statsMonthly} />
				</View>
			</View>
			<View style={styles.chart}>
				{type === 'clicks' ? (
					<ClicksChart {...chart} rows={clicks} />
				) : (
					<IncomeChart {...chart} rows={income} />
				)}
				{isLoading && <LoadingScreen style={styles.loading} />}
			</View>
			<PeriodRow show={show} window={window}>
				{range}
				<Text style={styles.total}>{shownTotal}</Text>
			</PeriodRow>
		</View>
	);
}

interface ModeProps {
	title: string;
	isActive: boolean;
	onPress: () => void;
}

function ModeButton({ title, isActive, onPress }: ModeProps) {
	const styles = getStyles(useTheme());
	return (
		<Pressable accessibilityRole="radio" aria-checked={isActive} hitSlop={10} onPress={onPress}>
			<Text style={[styles.mode, isActive && styles.active]}>{title}</Text>
		</Pressable>
	);
}

/**
 * The text of the picked day takes up the free width even when it is empty, so the mode buttons
 * don't move when a day is picked.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		charts: { flex: 1 },
		modes: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.s,
			justifyContent: 'space-between',
			paddingHorizontal: DeviceProfile.isPad ? 0 : Space.l,
			paddingVertical: Space.m,
		},
		picked: { ...Typography.caption, color: colors.text, flex: 1 },
		choice: { flexDirection: 'row', gap: Space.s },
		bar: { ...Typography.label, color: colors.mutedText },
		mode: { ...Typography.label, color: colors.mutedText },
		active: { color: colors.text, fontFamily: Fonts.bold },
		chart: { flex: 1 },
		loading: { backgroundColor: colors.page, opacity: 0.85 },
		total: { fontFamily: Fonts.bold },
	}),
);
