import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { convertPrice } from '@/core/prices/convertPrice';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { FittedText } from '@/ui/text/FittedText';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { Statistics } from '../../data/statistics/useStatistics';
import {
	type ChartWindow,
	hasNext,
	hasPrevious,
	lastWeekOf,
	monthAround,
	nextPeriod,
	previousPeriod,
} from '../../model/statistics/ChartWindow';
import { clicksOf, sum } from '../../model/statistics/chartRows';
import { ClicksChart } from './ClicksChart';
import { column } from './chartsWidth';
import { IncomeChart } from './IncomeChart';

const { hotel, rewards: texts } = LocalizedStrings;

const recordTap = (name: string) => AnalyticsHelper.addTapButtonEvent(name, 'Statistics');

const rangeOf = ({ start, end }: ChartWindow) => DateFormatter.rewardsDateRange(start, end);

interface Props {
	type: 'income' | 'clicks';
	charts: Statistics['charts'];
}

/** A chart of some days, and the way to others. */
export function DayCharts({ type, charts }: Props) {
	const styles = getStyles(useTheme());
	const { currency_code, currency_rate } = useUserCurrencyContext();
	const [picked, pick] = useState<number>();
	const { income = [], clicks = [], window, isLoading, show } = charts;
	const isWeekly = window?.isWeekly ?? true;

	const showWeek = () => {
		recordTap('weekly_data');
		if (window && !isWeekly) show(lastWeekOf(window));
	};
	const showMonth = () => {
		recordTap('monthly_data');
		if (window && isWeekly) show(monthAround(window));
	};
	const showPrevious = () => {
		if (!window) return;
		recordTap('previous_dates');
		if (hasPrevious(window)) show(previousPeriod(window));
	};
	const showNext = () => {
		if (!window) return;
		recordTap('next_dates');
		if (hasNext(window)) show(nextPeriod(window));
	};

	const total =
		type === 'clicks'
			? String(sum(clicks.map(clicksOf)))
			: convertPrice(
					sum(income.map(({ value }) => value)),
					{ showCents: true },
					currency_rate,
					currency_code,
				);
	const shownTotal = isLoading ? hotel.loading : total;
	const range =
		window &&
		texts.statsTotalOnDay(
			DateFormatter.hotelDetailsFormat(window.start),
			DateFormatter.hotelDetailsFormat(window.end),
		);
	const pickedClicks = type === 'clicks' && picked !== undefined && clicks[picked];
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
			<View style={styles.days}>
				<StepButton
					icon={Images.rewards.chevronLeft}
					label={window && rangeOf(previousPeriod(window))}
					onPress={showPrevious}
				/>
				<FittedText style={styles.range}>
					{range}
					<Text style={styles.total}>{shownTotal}</Text>
				</FittedText>
				<StepButton
					icon={Images.rewards.chevronRight}
					label={window && rangeOf(nextPeriod(window))}
					onPress={showNext}
				/>
			</View>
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

interface StepProps {
	icon: PictureSource;
	/** The days that it leads to. */
	label: string | undefined;
	onPress: () => void;
}

const StepButton = ({ icon, label = '-', onPress }: StepProps) => (
	<Pressable accessibilityLabel={label} accessibilityRole="button" hitSlop={5} onPress={onPress}>
		<Picture size={24} source={icon} style={{ margin: 10 }} />
	</Pressable>
);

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
		days: {
			alignItems: 'center',
			flexDirection: 'row',
			justifyContent: 'space-between',
			paddingHorizontal: DeviceProfile.isPad ? 0 : 10,
		},
		range: { ...Typography.body2, color: colors.text, flex: 1, textAlign: 'center' },
		total: { fontFamily: Fonts.bold },
	}),
);
