import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Router } from '@/core/backend/Router';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Hotel } from '@/ui/hotels/Hotel';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, themedStyle, useTheme } from '@/ui/theme/theme';
import { sampleHotels } from '../../model/sampleHotels';

/** One of the hotels that the app sells, drawn at random unless told which. */
export function StaticHotelPromo({ hotelIndex }: { hotelIndex?: number }) {
	const styles = getStyles(useTheme());
	const [drawn] = useState(() => Math.floor(Math.random() * sampleHotels.length));
	const hotel = sampleHotels[(hotelIndex ?? drawn) % sampleHotels.length];
	const { hotelsTitle, hotelsSubtitle } = LocalizedStrings.flights.booking.loading;
	return (
		<View style={styles.column}>
			<Text style={styles.title}>{hotelsTitle}</Text>
			<LinearGradient
				colors={['#f5a623', styles.page.backgroundColor]}
				end={{ x: 1, y: 0 }}
				start={{ x: 0, y: 0 }}
				style={styles.line}
			/>
			<Text style={styles.subtitle}>{hotelsSubtitle}</Text>
			{hotel && (
				<Hotel
					name={hotel.name}
					photos={[Router.cdnAddress() + hotel.photo]}
					price={hotel.price}
					rating={hotel.rating}
					showDiscountPercents={false}
					showTarvolinRate={false}
					stars={5}
					style={styles.card}
				/>
			)}
			<View style={[styles.sheet, styles.secondSheet]} />
			<View style={[styles.sheet, styles.thirdSheet]} />
		</View>
	);
}

const palette = {
	light: {
		page: Colors.white,
		sheet: Colors.white,
		text: Colors.marine,
		shadow: 'rgba(6, 37, 67, 0.14)',
	},
	dark: {
		page: DarkColors.white,
		sheet: DarkColors.whiteTwo,
		text: DarkColors.marine,
		shadow: 'rgba(0, 0, 0, 0.6)',
	},
};

const getStyles = themedStyle(palette, ({ page, sheet, text, shadow }) =>
	StyleSheet.create({
		page: { backgroundColor: page },
		column: {
			alignSelf: 'center',
			maxWidth: 500,
			paddingBottom: 24,
			paddingHorizontal: 20,
			paddingTop: 16,
			width: '100%',
		},
		title: { color: text, fontFamily: Fonts.medium, fontSize: 40, textAlign: 'center' },
		line: { height: 2, marginHorizontal: 33, marginVertical: 8 },
		subtitle: {
			color: text,
			fontFamily: Fonts.light,
			fontSize: 14,
			lineHeight: 20,
			marginBottom: 20,
			textAlign: 'center',
		},
		// Like the top of a pile: each sheet is narrower and lies below the last.
		card: { minHeight: 310, zIndex: 2 },
		sheet: {
			backgroundColor: sheet,
			boxShadow: `0 2px 6px ${shadow}`,
			height: 30,
			marginTop: -20,
		},
		secondSheet: { marginHorizontal: 10, zIndex: 1 },
		thirdSheet: { marginHorizontal: 20 },
	}),
);
