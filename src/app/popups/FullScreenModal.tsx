/*
 * Lays out the sheet that `PubSubModal` shows for a `fullScreenModal` request, whose fields arrive
 * as these props. The wrapper around it does the sliding and dimming; this part holds the header
 * and the content below it.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { ModalHelper } from '@/ui/popups/AlertHelper';
import { useHasTabletWidth } from '@/ui/screen/useHasTabletWidth';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';

interface Props {
	/**
	 * Without a title the header still keeps its minimum height of 50, which leaves room for the
	 * close button.
	 */
	title?: string;
	component: ReactNode;
	/**
	 * Called from the close button here, so leaving by "go back" doesn't run it.
	 */
	onClose?: () => void;
}

/** A sheet that covers nearly the whole screen, with a title and a close button. */
export function FullScreenModal({ title = '', component, onClose }: Props) {
	const { width } = useWindowDimensions();
	// A wide window of 800 gives a sheet of 480, and from 1000 on it stays at 600. Other windows
	// are filled from side to side.
	const isWide = useHasTabletWidth();
	return (
		<View style={[styles.sheet, { width: isWide ? Math.min(600, width * 0.6) : width }]}>
			<SafeAreaView edges={['bottom']} style={styles.fill}>
				<View style={styles.header}>
					<Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
						{title}
					</Text>
					<Pressable
						accessibilityLabel={LocalizedStrings.profile.preferences.button.close}
						accessibilityRole="button"
						hitSlop={20}
						onPress={() => {
							// Runs while the sheet is still open. The dismissal after it only
							// starts the exit, and the route goes 150 ms later.
							onClose?.();
							ModalHelper.dismiss();
						}}
						style={({ pressed }) => [styles.close, pressed && styles.pressed]}
						testID={TestIDGenerator.PubSubModal.FullScreenModal.navigation.button.close}
					>
						<Picture size={16} source={Images.navigation.crossDark} />
					</Pressable>
				</View>
				{component}
			</SafeAreaView>
		</View>
	);
}

const styles = StyleSheet.create({
	sheet: {
		alignSelf: 'center',
		backgroundColor: Colors.white,
		borderTopLeftRadius: 12,
		borderTopRightRadius: 12,
		flex: 1,
		marginTop: 50,
		overflow: 'hidden',
	},
	fill: { flex: 1 },
	header: { minHeight: 50 },
	title: {
		color: Colors.marine,
		fontFamily: Fonts.medium,
		fontSize: 16,
		marginHorizontal: 44,
		marginTop: 16,
		textAlign: 'center',
	},
	close: { left: 0, padding: 20, position: 'absolute', top: 0 },
	pressed: { opacity: 0.75 },
});
