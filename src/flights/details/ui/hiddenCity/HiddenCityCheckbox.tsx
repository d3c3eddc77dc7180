/*
 * Draws one card of hidden-city notes with a single checkbox under them. It holds no state: the
 * caller decides whether the card is accepted or locked, and gets back the taps and the card's
 * position.
 */
import type { ReactNode } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { RadioButton } from '@/ui/forms/RadioButton';
import { Images } from '@/ui/images/Images';
import { Radius, Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';
import type { HiddenCityNote } from '../../model/hiddenCity';
import { NoteRow } from './NoteRow';

interface Props {
	notes: readonly HiddenCityNote[];
	/** The text that the traveller accepts. */
	label: string;
	isSelected: boolean;
	/** True once everything before is accepted. */
	isEnabled: boolean;
	onPress: () => void;
	/**
	 * Receives the card's frame relative to its parent, again whenever the layout changes;
	 * `HiddenCityCheckboxes` scrolls by it.
	 */
	onLayout: (place: LayoutRectangle) => void;
	/** Shown below the notes. */
	children?: ReactNode;
}

/** Notes that share one checkbox. */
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
	// A locked card is dimmed and its radio button disabled as well. Notes are keyed by picture,
	// so two notes of one card must not share a picture.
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

const getStyles = themedStyle(Roles, ({ line }) =>
	StyleSheet.create({
		card: { borderColor: line, borderRadius: Radius.large, borderWidth: 1, overflow: 'hidden' },
		dimmed: { opacity: 0.3 },
		notes: { gap: Space.l, padding: Space.l },
		divider: { backgroundColor: line, height: 1 },
	}),
);
