import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface NoteProps {
	text: string;
	/** Makes it go. */
	onPress?: () => void;
}

/** Says why there are no offers, or other ones than asked for. */
export function FeedNote({ text, onPress }: NoteProps) {
	const styles = getStyles(useTheme());
	return (
		<Pressable
			accessibilityLiveRegion="polite"
			accessibilityRole={onPress && 'button'}
			disabled={!onPress}
			onPress={onPress}
			style={({ pressed }) => [styles.note, pressed && styles.pressed]}
		>
			<Text style={styles.text}>{text}</Text>
		</Pressable>
	);
}

/** Stands in for offers that could not be loaded. */
export function FeedFailure({ text, onRetry }: { text: string; onRetry: () => void }) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.failure}>
			<FeedNote text={text} />
			<Button
				isPrimary={false}
				onPress={onRetry}
				style={styles.button}
				text={LocalizedStrings.errors.retry}
			/>
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		note: {
			backgroundColor: colors.surface,
			borderColor: colors.warning,
			borderRadius: Radius.medium,
			borderWidth: 1,
			marginBottom: Space.m,
			marginHorizontal: Space.l,
			padding: Space.m,
		},
		pressed: { opacity: 0.7 },
		text: { ...Typography.body2, color: colors.text, lineHeight: 20, textAlign: 'center' },
		failure: { alignItems: 'stretch', flex: 1, justifyContent: 'center' },
		button: { alignSelf: 'center', borderRadius: Radius.medium, minHeight: 44, minWidth: 120 },
	}),
);
