/*
 * Draws a bordered card with notes on top and, below a thin divider, one radio button that stands
 * for all of them. The card keeps no state: selection and availability come in as props, and
 * presses go out through `onPress`. It also reports its own layout to its parent.
 */
import type { ReactNode } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import type { HiddenCityNote } from '@/flights/details/model/hiddenCity';
import { RadioButton } from '@/ui/forms/RadioButton';
import { Images } from '@/ui/images/Images';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { themedStyle, useTheme } from '@/ui/theme/theme';
import { NoteRow } from '../NoteRow';

interface Props {
	/**
	 * The `picture` of a note is also its React key, so no two notes in one card may share a
	 * picture.
	 */
	notes: readonly HiddenCityNote[];
	/** What the traveller agrees to. */
	label: string;
	isSelected: boolean;
	/** Everything before is accepted. */
	isEnabled: boolean;
	onPress: () => void;
	/**
	 * Gets the position and size of the card relative to its parent view, and again whenever they
	 * change.
	 */
	onLayout: (place: LayoutRectangle) => void;
	/** Follows the notes. */
	children?: ReactNode;
}

/** Notes that are accepted together. */
export function HiddenCityCheckbox({
	notes,
	label,
	isSelected,
	isEnabled,
	onPress,
	onLayout,
	children,
}: Props) {
	const styles = getStyles(useTheme());
	return (
		<View
			onLayout={({ nativeEvent }) => onLayout(nativeEvent.layout)}
			style={[styles.card, !isEnabled && styles.dimmed]}
		>
			<View style={styles.notes}>
				{notes.map((note) => (
					<NoteRow key={note.picture} note={note} pictures={Images.flightsBook.hiddenCity} />
				))}
				{children}
			</View>
			<View style={styles.divider} />
			<RadioButton
				boldLabel
				isEnabled={isEnabled}
				isSelected={isSelected}
				label={label}
				name={label}
				onPress={onPress}
			/>
		</View>
	);
}

const palette = {
	light: { border: Colors.border },
	dark: { border: DarkColors.pinkishGreySeven },
};

/**
 * `overflow: 'hidden'` cuts the content off at the rounded corners.
 */
const getStyles = themedStyle(palette, ({ border }) =>
	StyleSheet.create({
		card: { borderColor: border, borderRadius: 12, borderWidth: 1, overflow: 'hidden' },
		dimmed: { opacity: 0.3 },
		notes: { gap: 20, padding: 20 },
		divider: { backgroundColor: border, height: 1 },
	}),
);
