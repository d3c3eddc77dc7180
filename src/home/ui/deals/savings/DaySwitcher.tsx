import { Pressable, StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FittedText } from '@/ui/text/FittedText';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

const { previousDay, nextDay } = LocalizedStrings.dashboard.topSavings;

interface Props {
	/** As it is written. */
	date: string;
	/** Absent where there is no such day. */
	onPrevious?: () => void;
	onNext?: () => void;
}

/** Leads from one winner to the one of the day before or after. */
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
		text: { ...Typography.caption, color: colors.accent },
	}),
);
