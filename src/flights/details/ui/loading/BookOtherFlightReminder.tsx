import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import type { Direction } from '@/core/trip/Direction';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	/** The half of the journey that remains to be booked. */
	direction: Direction;
	style?: StyleProp<ViewStyle>;
}

export function BookOtherFlightReminder({ direction, style }: Props) {
	const styles = getStyles(useTheme());
	const { titleReturning, titleDeparting } = LocalizedStrings.flights.bookOtherFlightReminder;
	return (
		<View style={[styles.note, style]}>
			<Picture size={20} source={Images.flights.info} />
			<Text style={styles.text}>{direction === 'returning' ? titleReturning : titleDeparting}</Text>
		</View>
	);
}

const palette = {
	light: { background: Colors.iceBlue, border: Colors.sky, text: Colors.marine },
	dark: {
		background: DarkColors.darkSlateBlue,
		border: DarkColors.clearBlueTwo,
		text: DarkColors.marine,
	},
};

const getStyles = themedStyle(palette, ({ background, border, text }) =>
	StyleSheet.create({
		note: {
			alignItems: 'center',
			backgroundColor: background,
			borderColor: border,
			borderRadius: 8,
			borderWidth: 1,
			flexDirection: 'row',
			gap: 10,
			marginHorizontal: 20,
			paddingHorizontal: 14,
			paddingVertical: 12,
		},
		text: { color: text, flexShrink: 1, fontFamily: Fonts.medium, fontSize: 14, lineHeight: 20 },
	}),
);
