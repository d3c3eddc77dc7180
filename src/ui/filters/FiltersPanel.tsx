/*
 * Builds the contents of two kinds of filter sheet, one for all filters and one for a single
 * filter, on the shared `Sheet`. Both end in the same button, which calls `onDone`. Neither holds
 * any state: the choices, and the decision whether a reset is on offer, stay with the caller.
 */
import type { ReactNode, Ref } from 'react';
import { type ScrollView, StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '../buttons/Button';
import { Sheet } from '../popups/Sheet';
import { Colors } from '../theme/Colors';
import { Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';

interface Props {
	onDone: () => void;
	/** Not set while there is nothing to reset. */
	onReset?: () => void;
	/** `FilterSection`s. */
	children: ReactNode;
	scrollRef?: Ref<ScrollView>;
	testID?: string;
}

/** All filters of a list. Open it with `showTallSheet`. */
export function FiltersPanel({ onDone, onReset, children, ...sheet }: Props) {
	// `scrollRef` and `testID` reach the sheet through the rest props. A new prop that the sheet
	// shouldn't get has to be taken out of `sheet` by name.
	const styles = getStyles(useTheme());
	return (
		<Sheet
			{...sheet}
			foot={<DoneButton onPress={onDone} />}
			header={
				<View style={styles.header}>
					<Text accessibilityRole="header" style={styles.title}>
						{LocalizedStrings.filters.title}
					</Text>
					{onReset && (
						<Button onPress={onReset} style={styles.reset} text={LocalizedStrings.filters.reset} />
					)}
				</View>
			}
		>
			{children}
		</Sheet>
	);
}

interface SingleFilterPanelProps {
	onDone: () => void;
	/** One `FilterSection` with `isAlone`. */
	children: ReactNode;
	testID?: string;
}

/** One filter of a list, as high as its content. Open it with `showSheet`. */
export const SingleFilterPanel = ({ onDone, children, testID }: SingleFilterPanelProps) => (
	<Sheet foot={<DoneButton onPress={onDone} />} hasOwnScroll testID={testID}>
		{children}
	</Sheet>
);

/**
 * Declared below the panels that use it, which works because they read it only when they render,
 * after the module has loaded.
 */
const DoneButton = ({ onPress }: { onPress: () => void }) => (
	<Button onPress={onPress} style={doneShape} text={LocalizedStrings.suggestions.modal.done} />
);

const doneShape = { borderRadius: 2, height: 50, margin: 16 };

/**
 * 42 is the reset button's 32 plus the bottom padding of 10; `Space.l` adds the top padding.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		header: {
			alignItems: 'center',
			flexDirection: 'row',
			justifyContent: 'space-between',
			minHeight: 42 + Space.l,
			paddingBottom: 10,
			paddingHorizontal: Space.l,
			paddingTop: Space.l,
		},
		title: { ...Typography.title, color: colors.text },
		reset: { backgroundColor: Colors.clearBlueThree, borderRadius: 16, height: 32 },
	}),
);
