/*
 * Draws texts as a bulleted list, both for the conditions before booking and for the notes of a
 * booked car.
 */
import { StyleSheet, Text, View } from 'react-native';
import { MarkupText } from '@/ui/popups/MarkupText';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

/** A rental company's texts as a list. They contain HTML. */
export function PointList({ points }: { points: readonly string[] }) {
	const styles = getStyles(useTheme());
	// The text itself is the key, so the points of one list must differ. Screen readers skip the
	// bullet, as the roles already announce a list.
	return (
		<View role="list" style={styles.list}>
			{points.map((point) => (
				<View key={point} role="listitem" style={styles.row}>
					<Text aria-hidden style={styles.text}>
						•
					</Text>
					<MarkupText style={[styles.text, styles.point]}>{point}</MarkupText>
				</View>
			))}
		</View>
	);
}

/**
 * `flex` gives the text the rest of the row, so long points wrap beside the bullet.
 */
const getStyles = themedStyle(Roles, ({ text }) =>
	StyleSheet.create({
		list: { gap: Space.s },
		row: { flexDirection: 'row', gap: Space.s },
		text: { ...Typography.label, color: text, lineHeight: 18 },
		point: { flex: 1 },
	}),
);
