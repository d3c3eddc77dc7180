/*
 * Draws a sheet with a promotion's title, its code and a button to claim it. The claim itself is
 * left to `useClaim`, which gets the code and returns the button's handler.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';
import type { Promotion } from '../../model/promotions/Promotion';
import { useClaim } from './useClaim';

/** Offers a promotion. The popup is light in both themes. */
export function PromotionsPopup({ promotion: { title, code } }: { promotion: Promotion }) {
	// The inset is added to the normal padding of 20, so an inset of 34 gives 54 below the button.
	const { bottom } = useSafeAreaInsets();
	// An empty code hides the dashed box below, but the button stays.
	const claim = useClaim(code);
	return (
		<View style={[styles.sheet, { paddingBottom: bottom + 20 }]}>
			<View style={styles.seal}>
				<Picture size={64} source={Images.dashboard.discount} />
			</View>
			<Text accessibilityRole="header" style={styles.title}>
				{title}
			</Text>
			{!!code && <Text style={styles.code}>{code}</Text>}
			<Button
				onPress={claim}
				style={styles.claim}
				text={LocalizedStrings.promotions.claim}
				textStyle={styles.claimText}
			/>
		</View>
	);
}

/**
 * The seal's size sets its radius and its offset as well. With 84, a radius of 42 makes it a
 * circle and a margin of -42 lifts its upper half above the sheet. The picture of 64 leaves 10
 * free on each side.
 */
const sealSize = 84;

/**
 * The sheet must not clip its content, or the raised half of the seal would be cut off.
 */
const styles = StyleSheet.create({
	sheet: {
		alignItems: 'center',
		alignSelf: 'center',
		backgroundColor: Colors.white,
		borderTopLeftRadius: 20,
		borderTopRightRadius: 20,
		maxWidth: 500,
		paddingHorizontal: 20,
		width: '100%',
	},
	seal: {
		alignItems: 'center',
		backgroundColor: Colors.white,
		borderRadius: sealSize / 2,
		height: sealSize,
		justifyContent: 'center',
		marginTop: -sealSize / 2,
		width: sealSize,
	},
	title: {
		color: Colors.marine,
		fontFamily: Fonts.bold,
		fontSize: 22,
		lineHeight: 28,
		marginTop: 8,
		textAlign: 'center',
	},
	code: {
		borderColor: Colors.clearBlueTwo,
		borderRadius: 8,
		borderStyle: 'dashed',
		borderWidth: 1,
		color: Colors.curiousBlue,
		fontFamily: Fonts.bold,
		fontSize: 18,
		letterSpacing: 2,
		marginTop: 16,
		paddingHorizontal: 20,
		paddingVertical: 10,
		textAlign: 'center',
	},
	claim: { alignSelf: 'stretch', borderRadius: 8, marginTop: 24, minHeight: 50 },
	claimText: { fontSize: 16 },
});
