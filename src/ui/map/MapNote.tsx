/*
 * Shows a message on a raised card, with a retry button beside it when there is a handler. The
 * alert role lets screen readers announce the note.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TextButton } from '../buttons/TextButton';
import { raisedCard } from '../theme/raisedCard';
import { Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';

interface Props {
	text?: string;
	/** Only set when a retry may help. */
	onRetry?: () => void;
}

/** Explains why a map is empty. */
export function MapNote({ text, onRetry }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View role="alert" style={styles.card}>
			<Text style={styles.text}>{text}</Text>
			{onRetry && (
				<TextButton onPress={onRetry} style={styles.button} title={LocalizedStrings.errors.retry} />
			)}
		</View>
	);
}

/**
 * The text takes the width that the button leaves, and wraps there. The button is at least 44
 * high, so that it stays easy to hit although its title is small.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			...raisedCard(colors),
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.m,
			padding: 16,
		},
		text: { ...Typography.body, color: colors.text, flex: 1, lineHeight: 20 },
		button: { justifyContent: 'center', minHeight: 44, paddingHorizontal: Space.s },
	}),
);
