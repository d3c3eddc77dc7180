/*
 * Stacks four still pictures in a 120 by 120 box. Only the bell takes part in the layout; the
 * other three are absolute without offsets, so the box's centring places them too, and the two
 * sounds then shift by 34.
 */
import { StyleSheet, View } from 'react-native';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';

const { bell, lines, soundLeft, soundRight } = Images.permissions;

/** A bell with its sound and rays around it. */
export function RingingBell() {
	return (
		<View style={styles.box}>
			<Picture source={lines} style={styles.behind} />
			<Picture source={bell} />
			<Picture source={soundLeft} style={[styles.behind, styles.left]} />
			<Picture source={soundRight} style={[styles.behind, styles.right]} />
		</View>
	);
}

const styles = StyleSheet.create({
	box: {
		alignItems: 'center',
		alignSelf: 'center',
		height: 120,
		justifyContent: 'center',
		width: 120,
	},
	behind: { position: 'absolute' },
	left: { transform: [{ translateX: -34 }] },
	right: { transform: [{ translateX: 34 }] },
});
