/*
 * Shows room and guest counts as icons with numbers, in a fragment, so that they line up inside
 * the row of whoever renders them.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';

const { roomIcon, guestIcon } = Images.hotels.details;

type Props = { rooms?: number; guests?: number; textStyle: TextStyle };

/** For how many a search is. */
export function PartyDetails({ rooms, guests, textStyle }: Props) {
	// `!!` turns a count of 0 into `false`; a bare 0 outside a `Text` would break React Native.
	// The divider comes with the rooms, so guests alone get none.
	return (
		<>
			{!!rooms && (
				<>
					<View style={styles.divider} />
					<Picture size={14} source={roomIcon} />
					<Text style={textStyle} testID={TestIDGenerator.Search.rooms}>
						{rooms}
					</Text>
				</>
			)}
			{!!guests && (
				<>
					<Picture size={14} source={guestIcon} style={styles.guest} />
					<Text style={textStyle} testID={TestIDGenerator.Search.passengers}>
						{guests}
					</Text>
				</>
			)}
		</>
	);
}

const styles = StyleSheet.create({
	divider: { backgroundColor: Colors.pinkishGrey, height: 12, marginHorizontal: 4, width: 1 },
	guest: { marginLeft: 4 },
});
