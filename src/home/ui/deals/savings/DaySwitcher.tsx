/*
 * Shows a date between two buttons. The parent owns the selected day: a press calls its handler,
 * and the new date comes back as a prop. A missing handler is the only sign that there is no day
 * in that direction.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FittedText } from '@/ui/text/FittedText';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { previousDay, nextDay } = LocalizedStrings.dashboard.topSavings;

interface Props {
	/** Formatted date. */
	date: string;
	/** Undefined if there is no earlier day; `onNext` likewise. */
	onPrevious?: () => void;
	onNext?: () => void;
}

/** Buttons to the winner of the previous and the next day. */
export function DaySwitcher({ date, onPrevious, onNext }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.row}>
			<DayButton onPress={onPrevious} text={previousDay} />
			<FittedText style={styles.date}>{date}</FittedText>
			<DayButton onPress={onNext} text={nextDay} />
		</View>
	);
}

/**
 * One value sets both behaviour and look: without `onPress` the button is disabled and faded, but
 * it keeps its place so the date doesn't shift. `hitSlop` can extend the minimum height of 36 to
 * 52 for touches.
 */
function DayButton({ text, onPress }: { text: string; onPress?: () => void }) {
	const styles = getStyles(useTheme());
	return (
		<Pressable
			accessibilityRole="button"
			disabled={!onPress}
			hitSlop={8}
			onPress={onPress}
			style={({ pressed }) => [
				styles.button,
				!onPress && styles.disabled,
				pressed && styles.pressed,
			]}
		>
			<FittedText numberOfLines={2} style={styles.text}>
				{text}
			</FittedText>
		</Pressable>
	);
}

/**
 * The date and both buttons have `flex: 1`, so each gets a third of the row after the gaps,
 * however long its text is.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: { alignItems: 'center', flexDirection: 'row', gap: Space.s },
		date: { ...Typography.body, color: colors.text, flex: 1, textAlign: 'center' },
		button: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderRadius: Radius.medium,
			flex: 1,
			justifyContent: 'center',
			minHeight: 36,
			paddingHorizontal: Space.s,
		},
		disabled: { opacity: 0.4 },
		pressed: { backgroundColor: colors.pressed },
		text: { ...Typography.caption, color: colors.accent, textAlign: 'center' },
	}),
);
