import { StyleSheet, Text, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../../images/Images';
import { Picture } from '../../images/Picture';
import { Colors, DarkColors } from '../../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../../theme/theme';
import { LayoverTime } from './LayoverTime';
import type { Layover } from './layoverAfter';
import { noticeColors } from './SegmentMark';

/** The older row between two flights: it names the city, and says nothing of self-transfers. */
export function LayoverCell({ layover }: { layover: Layover }) {
	const theme = useTheme();
	const styles = getStyles(theme);
	const { warning } = noticeColors[theme];
	const { duration, city, airportCode, nextAirport, isUnflown } = layover;
	const { layoverIn, changeAirport } = LocalizedStrings.flights;
	return (
		<View style={styles.cell}>
			<LayoverTime layover={layover} text={layoverIn(duration, city, airportCode)} />
			{nextAirport && (
				<View style={[styles.change, { borderColor: warning }]}>
					<Picture size={15} source={Images.flights.warning} tint={warning} />
					<Text
						numberOfLines={1}
						style={[styles.changeText, isUnflown && styles.struck, { color: warning }]}
					>
						{changeAirport(nextAirport.city, nextAirport.code)}
					</Text>
				</View>
			)}
		</View>
	);
}

const palette = {
	light: { background: Colors.whiteTwo, divider: Colors.whiteSix },
	dark: { background: DarkColors.whiteTwo, divider: DarkColors.pinkishGreySeven },
};

const getStyles = themedStyle(palette, ({ background, divider }) =>
	StyleSheet.create({
		cell: {
			alignItems: 'center',
			backgroundColor: background,
			borderBottomColor: divider,
			borderBottomWidth: 1,
			gap: 10,
			paddingHorizontal: 20,
			paddingVertical: 12,
		},
		change: {
			alignItems: 'center',
			borderRadius: 4,
			borderWidth: 1,
			flexDirection: 'row',
			gap: 6,
			maxWidth: '100%',
			paddingHorizontal: 10,
			paddingVertical: 6,
		},
		changeText: { flexShrink: 1, fontFamily: Fonts.medium, fontSize: 13 },
		struck: { textDecorationLine: 'line-through' },
	}),
);
