/*
 * Puts the statistics screen together: the earnings on top, then the type switcher, then either
 * the table of links or a chart by day. The chosen type is kept here and decides which of the two
 * is mounted. The data hook is called at this level too, so it stays mounted when a change of type
 * replaces the part below.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Roles, useTheme } from '@/ui/theme/theme';
import { useStatistics } from '../../data/statistics/useStatistics';
import { ChartTypeSwitcher, type StatisticsChartType } from './ChartTypeSwitcher';
import { DayCharts } from './DayCharts';
import { EarningsTiles } from './EarningsTiles';
import { SharedLinksTable } from './SharedLinksTable';

/** The results of the user's links. */
export function RewardsStatistics() {
	const { page } = Roles[useTheme()];
	const [type, setType] = useState<StatisticsChartType>('income');
	const { income, charts, links } = useStatistics();
	return (
		<SafeAreaView edges={['bottom']} style={[styles.screen, { backgroundColor: page }]}>
			<EarningsTiles {...income} />
			<ChartTypeSwitcher onChange={setType} type={type} />
			{type === 'links' ? (
				<SharedLinksTable {...links} />
			) : (
				// The key resets the chosen day when the chart type changes.
				<DayCharts charts={charts} key={type} type={type} />
			)}
		</SafeAreaView>
	);
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
