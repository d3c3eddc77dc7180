import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import type { HiddenCityNote } from '../../model/hiddenCity';

interface Props {
	note: HiddenCityNote;
	/** One of the two sets of artwork. */
	pictures: Record<HiddenCityNote['picture'], PictureSource>;
	tint?: string;
}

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

const palette = {
	light: { title: Colors.marine, description: Colors.slate },
	dark: { title: DarkColors.marine, description: DarkColors.battleshipGrey },
};

const getStyles = themedStyle(palette, ({ title, description }) =>
	StyleSheet.create({
		row: { flexDirection: 'row', gap: 16 },
		texts: { flex: 1, gap: 4 },
		title: { color: title, fontFamily: Fonts.medium, fontSize: 15, lineHeight: 20 },
		description: { color: description, fontFamily: Fonts.light, fontSize: 14, lineHeight: 20 },
	}),
);
