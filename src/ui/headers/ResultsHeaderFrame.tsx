import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationBarBackButton } from '../screen/navigationBarButtons';
import { TestIDGenerator } from '../testIds/TestIDGenerator';
import { Colors } from '../theme/Colors';
import { Roles, useTheme } from '../theme/theme';

interface Props {
	/** By default the screen closes. */
	backAction?: () => void;
	backTestID?: string;
	/** Handles taps in the box that miss its controls. */
	onBoxPress?: () => void;
	/** Shown at the right end. */
	buttons?: ReactNode;
	/** The current search, as controls that change its parts. */
	children: ReactNode;
}

/** The header above the results of a search: back button, the search in a box, other buttons. */
export function ResultsHeaderFrame({
	backAction,
	backTestID = TestIDGenerator.Flights.navigation.button.back,
	onBoxPress,
	buttons,
	children,
}: Props) {
	const { top } = useSafeAreaInsets();
	const { headerBar } = Roles[useTheme()];
	return (
		<View style={[styles.header, { backgroundColor: headerBar, paddingTop: top + 6 }]}>
			<NavigationBarBackButton _testID={backTestID} action={backAction} />
			{/* Screen readers and the Tab key skip the box: its controls do the same. */}
			<Pressable accessible={false} onPress={onBoxPress} style={styles.box} tabIndex={-1}>
				{children}
			</Pressable>
			{buttons}
		</View>
	);
}

const styles = StyleSheet.create({
	header: {
		alignItems: 'center',
		flexDirection: 'row',
		gap: 2,
		paddingBottom: 8,
		paddingHorizontal: 6,
	},
	box: { backgroundColor: Colors.white10, borderRadius: 10, flex: 1, paddingHorizontal: 12 },
});
