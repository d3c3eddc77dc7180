import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationBarBackButton } from '../screen/navigationBarButtons';
import { TestIDGenerator } from '../testIds/TestIDGenerator';
import { Colors } from '../theme/Colors';
import { Roles, useTheme } from '../theme/theme';

interface Props {
	/** Unless given, the screen closes. */
	backAction?: () => void;
	backTestID?: string;
	/** A tap between the controls in the box. */
	onBoxPress?: () => void;
	/** Stand at the right end. */
	buttons?: ReactNode;
	/** What was searched for; each part of it is a control that changes it. */
	children: ReactNode;
}

/** The header above the results of a search: back, the search in a box, buttons. */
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
			{/* The controls cover the box for whoever goes by names. */}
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
