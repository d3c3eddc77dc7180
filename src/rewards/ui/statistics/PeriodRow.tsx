/*
 * Shows a text between two arrow buttons that lead to the period before and the one after. No
 * state is kept here: a tap works out the neighbouring window and passes it to `show`, and the
 * parent hands down the new `window`.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FittedText } from '@/ui/text/FittedText';
import { Roles, Typography, useTheme } from '@/ui/theme/theme';
import {
	type ChartWindow,
	hasNext,
	hasPrevious,
	nextPeriod,
	previousPeriod,
} from '../../model/statistics/ChartWindow';

interface Props {
	/** The visible days. */
	window: ChartWindow | undefined;
	show: (window: ChartWindow) => void;
	/** A text about these days. */
	children: ReactNode;
}

/** Buttons for the days before and after. */
export function PeriodRow({ window, show, children }: Props) {
	const { text: color } = Roles[useTheme()];
	// Builds the press handler for one direction, so `isPossible` and `next` have to belong to the
	// same one. Without a window a tap does nothing and isn't recorded. Where there is no further
	// period, it is recorded but `show` isn't called.
	const step = (tap: string, isPossible: typeof hasNext, next: typeof nextPeriod) => () => {
		if (!window) return;
		AnalyticsHelper.addTapButtonEvent(tap, 'Statistics');
		if (isPossible(window)) show(next(window));
	};
	return (
		<View style={styles.row}>
			<StepButton
				icon={Images.rewards.chevronLeft}
				onPress={step('previous_dates', hasPrevious, previousPeriod)}
				target={window && previousPeriod(window)}
			/>
			<FittedText style={[styles.text, { color }]}>{children}</FittedText>
			<StepButton
				icon={Images.rewards.chevronRight}
				onPress={step('next_dates', hasNext, nextPeriod)}
				target={window && nextPeriod(window)}
			/>
		</View>
	);
}

interface StepProps {
	icon: PictureSource;
	/** Label of the button for screen readers. */
	target: ChartWindow | undefined;
	onPress: () => void;
}

/**
 * The label names the days that the tap leads to: while May 10 to May 16 is visible, the left
 * button reads "May 3 - May 9". The tests find the buttons by it.
 */
const StepButton = ({ icon, target, onPress }: StepProps) => (
	<Pressable
		accessibilityLabel={target ? DateFormatter.rewardsDateRange(target.start, target.end) : '-'}
		accessibilityRole="button"
		hitSlop={5}
		onPress={onPress}
		style={styles.button}
	>
		<Picture size={24} source={icon} />
	</Pressable>
);

/**
 * With its padding and `hitSlop`, the icon of 24 gets a touch area of up to 54 in each direction.
 */
const styles = StyleSheet.create({
	row: {
		alignItems: 'center',
		flexDirection: 'row',
		paddingHorizontal: DeviceProfile.isPad ? 0 : 10,
	},
	text: { ...Typography.body2, flex: 1, textAlign: 'center' },
	button: { padding: 10 },
});
