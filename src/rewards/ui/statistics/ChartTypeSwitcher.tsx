/*
 * Lets the user switch between three chart types with a dropdown drawn inside the page. The parent
 * owns the chosen type, and the only state here is whether the list is open. A tap on the closed
 * entry opens the list. A tap on one of its rows records the tap, closes the list and hands that
 * type to the parent, which passes it back as the current one.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { FittedText } from '@/ui/text/FittedText';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { column } from './chartsWidth';

export type StatisticsChartType = 'income' | 'clicks' | 'links';

const { rewards: texts } = LocalizedStrings;

const types = {
	income: { title: texts.statsIncomeChart, icon: Images.rewards.chartTypeIconIncome },
	clicks: { title: texts.statsNumberOfClicks, icon: Images.rewards.chartTypeIconClicks },
	links: { title: texts.statsSharedLinks, icon: Images.rewards.chartTypeIconLinks },
};

/**
 * The list puts the current type first and the others below it in this order. With `clicks` chosen
 * it reads clicks, income, links.
 */
const order: readonly StatisticsChartType[] = ['income', 'clicks', 'links'];

interface Props {
	type: StatisticsChartType;
	onChange: (type: StatisticsChartType) => void;
}

/** Shows the current chart type. Tapping it opens a list of all types. */
export function ChartTypeSwitcher({ type, onChange }: Props) {
	const styles = getStyles(useTheme());
	const [isOpen, setOpen] = useState(false);
	// Runs for the row of the current type too. Choosing that one again is still recorded, closes
	// the list and calls `onChange` with the unchanged type.
	const choose = (chosen: StatisticsChartType) => {
		AnalyticsHelper.addTapButtonEvent(`change_type_${chosen}`, 'Statistics');
		setOpen(false);
		onChange(chosen);
	};
	return (
		<View style={[styles.place, column]}>
			<View style={[styles.frame, isOpen && styles.replaced]}>
				<Entry isCurrent isExpanded={isOpen} onPress={() => setOpen(true)} type={type} />
			</View>
			{isOpen && (
				<View style={[styles.frame, styles.list]}>
					{[type, ...order.filter((other) => other !== type)].map((one) => (
						<View key={one} style={one !== type && styles.next}>
							<Entry isCurrent={one === type} onPress={() => choose(one)} type={one} />
						</View>
					))}
				</View>
			)}
		</View>
	);
}

interface EntryProps {
	type: StatisticsChartType;
	isCurrent: boolean;
	/**
	 * Set only for the closed entry. The rows of the list leave it undefined, as they open nothing
	 * themselves.
	 */
	isExpanded?: boolean;
	onPress: () => void;
}

function Entry({ type, isCurrent, isExpanded, onPress }: EntryProps) {
	const styles = getStyles(useTheme());
	const { title, icon } = types[type];
	return (
		<Pressable
			accessibilityRole="button"
			aria-expanded={isExpanded}
			onPress={onPress}
			style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
		>
			<Picture size={24} source={icon} />
			<FittedText style={styles.title}>{title}</FittedText>
			{isCurrent && <Picture size={20} source={Images.rewards.chartChevronDown} />}
		</Pressable>
	);
}

/**
 * The list is positioned absolutely, so it covers the content below without moving it, and
 * `zIndex` lifts it above the siblings that are drawn later. The closed entry only turns
 * transparent while the list is open, because removing it would take its height out of the layout.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		place: { paddingHorizontal: DeviceProfile.isPad ? 0 : Space.l, zIndex: 1 },
		frame: {
			backgroundColor: colors.surface,
			borderColor: colors.line,
			borderRadius: Radius.medium,
			borderWidth: 1,
			overflow: 'hidden',
		},
		/** Hidden while the list is open, which is narrower on tablets. */
		replaced: { opacity: 0 },
		list: {
			boxShadow: '0 4px 16px rgba(0, 0, 0, 0.2)',
			position: 'absolute',
			...(DeviceProfile.isPad
				? { alignSelf: 'center', maxWidth: '100%', width: 500 }
				: { left: Space.l, right: Space.l }),
		},
		next: { borderTopColor: colors.line, borderTopWidth: 1 },
		entry: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.m,
			height: 48,
			paddingHorizontal: Space.m,
		},
		pressed: { backgroundColor: colors.pressed },
		title: { ...Typography.body, color: colors.text, flex: 1 },
	}),
);
