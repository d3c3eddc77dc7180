/*
 * Lays out one hidden-city note as a picture beside its title and description, and provides the
 * no-affiliation text that goes under the notes. Both take their colours from the current theme.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { HiddenCityNote } from '../../model/hiddenCity';

interface Props {
	note: HiddenCityNote;
	/** The pictures of one of the two designs. */
	pictures: Record<HiddenCityNote['picture'], PictureSource>;
	tint?: string;
}

/**
 * The note holds only the name of its picture, and `pictures` supplies the image. The type of that
 * record demands an entry for each name, so the lookup has no fallback.
 */
export function NoteRow({ note: { picture, title, description }, pictures, tint }: Props) {
	const styles = getStyles(useTheme());
	return (
		<View style={styles.row}>
			<Picture size={32} source={pictures[picture]} tint={tint} />
			<View style={styles.texts}>
				<Text style={styles.title}>{title}</Text>
				<Text style={styles.description}>{description}</Text>
			</View>
		</View>
	);
}

/** Shown below the notes. */
export function Disclaimer() {
	const styles = getStyles(useTheme());
	return (
		<Text style={styles.disclaimer}>
			{LocalizedStrings.flights.booking.hiddenCityCheckboxes.noAffiliation}
		</Text>
	);
}

/**
 * `flex: 1` gives the texts the width that the picture leaves, so long ones wrap beside it.
 */
const getStyles = themedStyle(Roles, ({ text, mutedText }) =>
	StyleSheet.create({
		row: { flexDirection: 'row', gap: Space.m },
		texts: { flex: 1, gap: Space.xs },
		title: { ...Typography.body, color: text, lineHeight: 20 },
		description: { ...Typography.body2, color: mutedText, lineHeight: 20 },
		disclaimer: { ...Typography.label, color: mutedText },
	}),
);
