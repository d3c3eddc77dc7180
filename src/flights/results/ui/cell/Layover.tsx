/*
 * Draws a connection between flights in one of two forms, depending on whether it was given a
 * width. Without one it is a single ring with the airport's name centred below; with one it is a
 * dashed line across that width, with the names underneath. An unflown stay has no first ring, a
 * short solid line before its last ring, and its airport struck through.
 */
import { PixelRatio, StyleSheet, Text, View } from 'react-native';
import { DashedLine } from '@/ui/flights/DashedLine';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import type { TimelinePart } from '../../model/cell/timeline';
import { fareColors } from './fareColors';

/**
 * Taken from the model's union, so the props follow any change to its layover part.
 */
type Props = Extract<TimelinePart, { kind: 'layover' }>;

/** A connection on a trip's line: a ring, or from ring to ring as long as the stay lasts. */
export function Layover({ airport, nextAirport, isSelfTransfer, isUnflown, width }: Props) {
	const theme = useTheme();
	const styles = getStyles(theme);
	// Only a missing width gives the single ring; a width of 0 still takes the longer form.
	if (width === undefined) {
		return (
			<View style={styles.point}>
				<Ring />
				<Text style={[styles.end, styles.name]}>{airport}</Text>
			</View>
		);
	}
	return (
		<View style={{ width }}>
			{isSelfTransfer && (
				<Picture
					size={12}
					source={Images.flights.tourist}
					style={styles.selfTransfer}
					tint={fareColors[theme].selfTransfer}
				/>
			)}
			<View style={[styles.track, isUnflown && styles.gap]}>
				{!isUnflown && <Ring />}
				<DashedLine />
				{isUnflown && <View style={styles.line} />}
				<Ring />
			</View>
			<View style={styles.airports}>
				<Text numberOfLines={1} style={[styles.end, isUnflown && styles.struck]}>
					{airport}
				</Text>
				{!isUnflown && nextAirport && (
					<Text numberOfLines={1} style={styles.end}>
						{nextAirport}
					</Text>
				)}
			</View>
		</View>
	);
}

/**
 * Takes its styles from the theme itself, so both forms can use it without props.
 */
function Ring() {
	return <View style={getStyles(useTheme()).ring} />;
}

/** The airport's name is wider than its ring. */
const NAME_WIDTH = 36 * PixelRatio.getFontScale();
/**
 * The name is centred over the ring by a negative offset: at font scale 1 it is 36 wide, so left
 * is (7 - 36) / 2 = -14.5. Being absolute, it leaves the point only 7 wide.
 */
const RING = 7;

const palette = {
	light: { line: Colors.pinkishGrey, text: Colors.battleshipGrey },
	dark: { line: DarkColors.dark_grey, text: DarkColors.battleshipGrey },
};

const getStyles = themedStyle(palette, ({ line, text }) => {
	return StyleSheet.create({
		point: { paddingTop: 7, width: RING },
		ring: { borderColor: line, borderRadius: RING, borderWidth: 1, height: RING, width: RING },
		name: {
			left: (RING - NAME_WIDTH) / 2,
			position: 'absolute',
			textAlign: 'center',
			top: 20,
			width: NAME_WIDTH,
		},
		track: { alignItems: 'center', flexDirection: 'row', height: 20 },
		gap: { paddingLeft: 5 },
		line: { backgroundColor: line, height: 1, width: 10 },
		selfTransfer: { alignSelf: 'center', position: 'absolute', top: -4 },
		airports: { flexDirection: 'row', justifyContent: 'space-between' },
		end: { color: text, fontFamily: Fonts.light, fontSize: 12, lineHeight: 16 },
		struck: { flex: 1, textAlign: 'right', textDecorationLine: 'line-through' },
	});
});
