/*
 * Draws a bar with the player's name and progress on the left and the points on the right. It
 * keeps no state: the caller works out the share and the total, and positions the bar through
 * `style`, which is applied last and so can override the row.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { inCapitals } from '@/l10n/Localization';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { ProgressBar } from '@/ui/screen/ProgressBar';
import { FittedText } from '@/ui/text/FittedText';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Space, Typography } from '@/ui/theme/theme';

/**
 * Exported because the game screen derives the position of this bar and of the clock from it; a
 * new height moves both.
 */
export const gameProgressViewHeight = 60;

const texts = LocalizedStrings.tarvguesser.game;

interface Props {
	username: string;
	/** Share of levels answered, from 0 to 1. */
	progress: number;
	points: number;
	style?: StyleProp<ViewStyle>;
}

export const GameProgressView = ({ username, progress, points, style }: Props) => (
	<View style={[styles.row, style]}>
		<View style={styles.half}>
			<FittedText style={styles.name}>{username}</FittedText>
			<ProgressBar progress={progress} />
		</View>
		<View style={[styles.half, styles.end]}>
			<Text numberOfLines={1} style={styles.title}>
				{texts.progressTitle}
			</Text>
			<FittedText style={styles.points}>{inCapitals(texts.progressPoints(points))}</FittedText>
		</View>
	</View>
);

/**
 * Both halves take equal widths, whatever their texts, so a long name can't take room from the
 * points.
 */
const styles = StyleSheet.create({
	row: {
		alignItems: 'center',
		backgroundColor: '#1A1940',
		borderRadius: 20,
		flexDirection: 'row',
		gap: Space.l,
		height: gameProgressViewHeight,
		paddingHorizontal: Space.l,
		width: '100%',
	},
	half: { flex: 1 },
	end: { alignItems: 'flex-end' },
	name: { color: Colors.white, fontFamily: Fonts.bold, fontSize: 14 },
	title: { ...Typography.caption, color: Colors.aluminumGrey },
	points: { color: Colors.white, fontFamily: Fonts.bold, fontSize: 18 },
});
