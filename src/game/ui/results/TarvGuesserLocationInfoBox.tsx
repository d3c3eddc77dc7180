/*
 * Shows a picture beside a caption and a place name, sharing the width of a low, rounded box by 1
 * to 2.
 */
import { PixelRatio, StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { Colors } from '@/ui/theme/Colors';
import { Radius, Space, Typography } from '@/ui/theme/theme';

interface Props {
	imageUrl: string;
	locationName: string;
}

/** The place of the last game. */
export const TarvGuesserLocationInfoBox = ({ imageUrl, locationName }: Props) => (
	<View style={styles.box}>
		<RemoteImage forceHeight={false} style={styles.picture} url={imageUrl} />
		<View style={styles.texts}>
			<Text numberOfLines={1} style={styles.caption}>
				{LocalizedStrings.tarvguesser.results.location}
			</Text>
			<Text numberOfLines={1} style={styles.name}>
				{locationName}
			</Text>
		</View>
	</View>
);

/**
 * The height of the box follows the system's font size but does not go below 56: a scale of 1.5
 * gives 84, and 0.85 still gives 56. It is computed when the module loads, so a later change of
 * the font size does not reach it.
 */
const styles = StyleSheet.create({
	box: {
		backgroundColor: Colors.black50,
		borderRadius: Radius.medium,
		flexDirection: 'row',
		height: 56 * Math.max(1, PixelRatio.getFontScale()),
		marginHorizontal: 32,
		overflow: 'hidden',
	},
	picture: { flex: 1, height: '100%' },
	texts: { flex: 2, justifyContent: 'center', paddingHorizontal: Space.m },
	caption: { ...Typography.label, color: Colors.white },
	name: { ...Typography.heading, color: Colors.white },
});
