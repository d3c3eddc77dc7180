/*
 * Two message blocks for a feed of offers: a bordered note, and a taller panel with a picture and
 * a retry button. Neither keeps state, so the parent decides when they appear and go, and gets
 * each tap through the callback it passed. Both take their look from one themed style sheet at the
 * bottom.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { buttonIf } from '@/ui/buttons/buttonIf';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

interface NoteProps {
	text: string;
	/** Dismisses the note. */
	onPress?: () => void;
}

/** Explains why there are no offers, or other ones than requested. */
export function FeedNote({ text, onPress }: NoteProps) {
	// A note without `onPress` passes false to `buttonIf`, because a tap on it does nothing.
	const styles = getStyles(useTheme());
	return (
		<Pressable
			accessibilityLiveRegion="polite"
			{...buttonIf(!!onPress)}
			onPress={onPress}
			style={({ pressed }) => [styles.note, pressed && styles.pressed]}
		>
			<Text style={styles.text}>{text}</Text>
		</Pressable>
	);
}

/**
 * Shown when offers could not be loaded. It fills their space, so that the content below doesn't
 * move.
 */
export function FeedFailure({ text, onRetry }: { text: string; onRetry: () => void }) {
	// Only the text is a live region, so the button isn't part of the announcement.
	const styles = getStyles(useTheme());
	return (
		<View style={styles.failure}>
			<Picture source={Images.shared.offlinePlaceholder} />
			<Text accessibilityLiveRegion="polite" style={styles.text}>
				{text}
			</Text>
			<Button onPress={onRetry} style={styles.button} text={LocalizedStrings.errors.retry} />
		</View>
	);
}

/**
 * `flexGrow` stretches the failure panel to the height its parent reserves; the note is only as
 * high as its text.
 */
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
		failure: {
			alignItems: 'center',
			backgroundColor: colors.surface,
			borderRadius: Radius.large,
			flexGrow: 1,
			gap: Space.m,
			marginHorizontal: Space.l,
			padding: Space.l,
		},
		button: { borderRadius: Radius.medium, minHeight: 44, minWidth: 160 },
	}),
);
