/*
 * Draws one row of a multiple-choice filter: a check mark, a label with optional extras, and
 * optionally a button beside it that selects just this option. The row keeps no selection of its
 * own. A press reports the name and the opposite of `checked`, and the mark changes once the
 * parent passes the new value. The explanation is offered both as an icon and as an accessibility
 * action, and both call `onInfoPress`.
 */
import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { selectableID } from '../testIds/TestIDGenerator';
import { Colors } from '../theme/Colors';
import { Fonts, Roles, Typography, themedStyle, useTheme } from '../theme/theme';

export interface CheckboxProps {
	/**
	 * Handed back to `onChange` and `onOnly` to tell which option was meant; it is visible just
	 * with `showEmp`.
	 */
	name: string;
	label: string;
	/**
	 * Decides what a press reports even while the row is indeterminate: with false, the press asks
	 * for true.
	 */
	checked: boolean;
	/** Only some of the options behind this row are checked. */
	isIndeterminate?: boolean;
	/** Puts the name before the label: "JFK - New York". */
	showEmp?: boolean;
	checkmarkLocation?: 'left' | 'right';
	/**
	 * Also gives the label its stronger font, checked or not. An empty string counts as no
	 * description.
	 */
	description?: string;
	/** Shows an info icon after the label. */
	onInfoPress?: () => void;
	/** Shown after the label. */
	labelAccessory?: ReactNode;
	/** Shows a button that selects only this option. */
	onOnly?: (name: string) => void;
	/** `checked` is the new state. */
	onChange: (name: string, checked: boolean) => void;
	/**
	 * Applied after the row's own style, so it can override the margins and the minimum height.
	 */
	style?: StyleProp<ViewStyle>;
	_testID?: string;
}

/**
 * `Checkboxes` wraps this in `memo`, so callbacks that change on each render would make every row
 * of a long list render again.
 */
export function Checkbox({
	name,
	label,
	checked,
	isIndeterminate = false,
	showEmp = false,
	checkmarkLocation = 'left',
	description,
	onInfoPress,
	labelAccessory,
	onOnly,
	onChange,
	style,
	_testID,
}: CheckboxProps) {
	const theme = useTheme();
	const styles = getStyles(theme);
	const { unselected } = Roles[theme];
	const infoLabel = LocalizedStrings.hotel.roomMoreInfo;
	// Screen readers get this text too, and the button beside the checkbox puts it before its own
	// caption, so that the buttons of different rows can be told apart.
	const text = showEmp ? `${name} - ${label}` : label;
	// The mixed state is tested first, so an indeterminate row is grey even when `checked` is
	// true. An unchecked row draws the same picture in another tint, which keeps the label from
	// shifting when the state changes.
	const mark = (
		<Picture
			source={Images.filters.checkmark}
			style={checkmarkLocation === 'left' ? styles.leftMark : styles.rightMark}
			tint={isIndeterminate ? Colors.battleshipGrey : checked ? Colors.lightBlueThree : unselected}
		/>
	);
	// `onAccessibilityAction` calls `onInfoPress` without looking at the action's name. That works
	// while `info` is the one action offered; a second action would need a check of the name.
	return (
		<View style={[styles.row, style]}>
			<Pressable
				// VoiceOver doesn't find the info button inside the checkbox.
				accessibilityActions={onInfoPress && [{ name: 'info', label: infoLabel }]}
				accessibilityLabel={text}
				aria-checked={isIndeterminate ? 'mixed' : checked}
				onAccessibilityAction={onInfoPress}
				onPress={() => onChange(name, !checked)}
				role="checkbox"
				style={({ pressed }) => [styles.checkbox, pressed && styles.pressed]}
				testID={selectableID(_testID, checked)}
			>
				{checkmarkLocation === 'left' && mark}
				<View style={styles.texts}>
					<View style={styles.labelRow}>
						<Text
							numberOfLines={1}
							style={[styles.label, (checked || !!description) && styles.strongLabel]}
						>
							{text}
						</Text>
						{onInfoPress && (
							<Pressable
								accessibilityLabel={infoLabel}
								hitSlop={20}
								onPress={onInfoPress}
								role="button"
							>
								<Picture size={14} source={Images.flights.info2} style={styles.info} />
							</Pressable>
						)}
						{labelAccessory}
					</View>
					{!!description && <Text style={styles.description}>{description}</Text>}
				</View>
				{checkmarkLocation === 'right' && mark}
			</Pressable>
			{/* Not inside the checkbox: screen readers don't find a button in there. */}
			{onOnly && (
				<Pressable
					accessibilityLabel={`${text}: ${LocalizedStrings.filters.only}`}
					hitSlop={{ right: 20 }}
					onPress={() => onOnly(name)}
					role="button"
					style={({ pressed }) => [styles.only, pressed && styles.pressed]}
				>
					<Text style={styles.onlyText}>{LocalizedStrings.filters.only}</Text>
				</Pressable>
			)}
		</View>
	);
}

/**
 * `flexShrink` makes a long label give way to the info icon and the accessory instead of pushing
 * them out of the row. `flex: 1` on the checkbox does the same for the button beside it, which
 * keeps its natural width.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: { flexDirection: 'row', marginHorizontal: 20, minHeight: 50 },
		checkbox: { alignItems: 'center', flex: 1, flexDirection: 'row' },
		pressed: { opacity: 0.75 },
		leftMark: { height: 13, marginRight: 16, width: 17 },
		rightMark: { height: 13, marginLeft: 16, width: 17 },
		texts: { flex: 1, paddingVertical: 8 },
		labelRow: { alignItems: 'center', flexDirection: 'row' },
		label: { ...Typography.body2, color: colors.option, flexShrink: 1 },
		strongLabel: { fontFamily: Fonts.medium },
		info: { marginLeft: 6 },
		description: { ...Typography.label, color: colors.mutedText, marginTop: 3 },
		only: { justifyContent: 'center', paddingLeft: 20 },
		onlyText: { color: Colors.lightblueTwo, fontFamily: Fonts.medium, fontSize: 13 },
	}),
);
