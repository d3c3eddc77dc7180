/*
 * Lists the notes in separate boxes, then the disclaimer, then one radio button that accepts them
 * together. The consent belongs to the parent, which passes it in and changes it in `onToggle`.
 */
import { StyleSheet, View } from 'react-native';
import type { HiddenCityNote } from '@/flights/details/model/hiddenCity';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { RadioButton } from '@/ui/forms/RadioButton';
import { Images } from '@/ui/images/Images';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { themedStyle, useTheme } from '@/ui/theme/theme';
import { Disclaimer } from '../Disclaimer';
import { NoteRow } from '../NoteRow';

interface Props {
	/**
	 * Pictures must differ between notes, as they serve as React keys.
	 */
	notes: readonly HiddenCityNote[];
	isAccepted: boolean;
	/**
	 * Called without the new value, so the parent has to flip its own state.
	 */
	onToggle: () => void;
}

/** What remains to be said, accepted all at once. */
export function ContentList({ notes, isAccepted, onToggle }: Props) {
	const theme = useTheme();
	const styles = getStyles(theme);
	return (
		<View style={styles.list}>
			{notes.map((note) => (
				<View key={note.picture} style={styles.note}>
					<NoteRow
						note={note}
						pictures={Images.flightsBook.hiddenCityNew}
						tint={theme === 'dark' ? Colors.skyBlue : undefined}
					/>
				</View>
			))}
			<Disclaimer />
			<RadioButton
				boldLabel
				isSelected={isAccepted}
				label={LocalizedStrings.flights.booking.hiddenCityCheckboxes.masterCheckbox}
				name="notes"
				onPress={onToggle}
				style={[styles.consent, isAccepted && styles.accepted]}
			/>
		</View>
	);
}

const palette = {
	light: { border: Colors.border },
	dark: { border: DarkColors.pinkishGreySeven },
};

/**
 * `accepted` comes after `consent` in the style array, so it changes the border colour and leaves
 * the radius, width and margin alone.
 */
const getStyles = themedStyle(palette, ({ border }) =>
	StyleSheet.create({
		list: { gap: 12 },
		note: { borderColor: border, borderRadius: 12, borderWidth: 1, padding: 16 },
		consent: { borderColor: border, borderRadius: 12, borderWidth: 1, marginTop: 4 },
		accepted: { borderColor: Colors.clearBlueTwo },
	}),
);
