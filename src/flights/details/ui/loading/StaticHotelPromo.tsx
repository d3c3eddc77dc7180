/*
 * Draws a promotional block for hotels: a title, a fading line, a subtitle and one card from a
 * fixed list, with two empty sheets below it that suggest a pile. The index comes from the caller
 * or from a random draw kept in state, and picks the entry whose fields go to the card. The list
 * holds photo paths only, so the CDN address is put in front of them at render time. Colours come
 * from the palette further down, through the current theme.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Router } from '@/core/backend/Router';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Hotel } from '@/ui/hotels/Hotel';
import { Colors, DarkColors } from '@/ui/theme/Colors';
import { Fonts, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';

/** Sample hotels. Nightly rates are in US dollars, photos are on the image server. */
const sampleHotels = [
	{
		name: 'The Palazzo Resort Hotel Casino',
		rating: 9,
		photo: '/img/tarv-flights/hotel-1.jpg',
		price: { ridevadir_low_rate: 159, tarvolin_new_rate: 102 },
	},
	{
		name: 'Hotel Splendide Royal',
		rating: 9.1,
		photo: '/img/tarv-flights/hotel-2.jpg',
		price: { ridevadir_low_rate: 283, tarvolin_new_rate: 174 },
	},
	{
		name: 'Inter-continental Paris Le Grand',
		rating: 8.9,
		photo: '/img/tarv-flights/hotel-3.jpg',
		price: { ridevadir_low_rate: 352, tarvolin_new_rate: 198 },
	},
	{
		name: 'Alvear Palace Hotel',
		rating: 9.4,
		photo: '/img/tarv-flights/hotel-4.jpg',
		price: { ridevadir_low_rate: 490, tarvolin_new_rate: 305 },
	},
	{
		name: 'Copacabana Palace Hotel',
		rating: 9.4,
		photo: '/img/tarv-flights/hotel-5.jpg',
		price: { ridevadir_low_rate: 407, tarvolin_new_rate: 289 },
	},
] as const;

/** Shows one of the sample hotels, by default a random one. */
export function StaticHotelPromo({ hotelIndex }: { hotelIndex?: number }) {
	const styles = getStyles(useTheme());
	// The initializer runs once per mount, so the hotel stays the same while the component
	// re-renders; drawing in the body would swap the card on each render. Math.random() is below
	// 1, so five hotels give 0 to 4.
	const [drawn] = useState(() => Math.floor(Math.random() * sampleHotels.length));
	// The remainder lets a caller pass a growing counter: with five hotels, 7 gives index 2. An
	// explicit 0 is kept, because ?? only replaces null and undefined. An index such as -1 or 1.5
	// finds no hotel, and then the card is left out while the sheets stay.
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

/**
 * Both themes need the same keys, since getStyles reads them by name. The spread roles bring the
 * page and text colours; the sheet and shadow colours are added here.
 */
const palette = {
	light: { ...Roles.light, sheet: Colors.white, shadow: 'rgba(6, 37, 67, 0.14)' },
	dark: { ...Roles.dark, sheet: DarkColors.whiteTwo, shadow: 'rgba(0, 0, 0, 0.6)' },
};

/**
 * No view uses the page style: its backgroundColor is read as the end colour of the gradient, so
 * that the line fades into the page. A sheet is 30 high and pulled up by 20, which leaves 10
 * visible. The falling zIndex keeps the card above the second sheet and that one above the third,
 * although later siblings would otherwise be painted on top.
 */
const getStyles = themedStyle(palette, ({ plainPage, sheet, text, shadow }) =>
	StyleSheet.create({
		page: { backgroundColor: plainPage },
		column: {
			alignSelf: 'center',
			maxWidth: 500,
			paddingBottom: Space.l,
			paddingHorizontal: Space.l,
			paddingTop: Space.l,
			width: '100%',
		},
		title: { color: text, fontFamily: Fonts.medium, fontSize: 40, textAlign: 'center' },
		line: { height: 2, marginHorizontal: 33, marginVertical: 8 },
		subtitle: {
			...Typography.body2,
			color: text,
			lineHeight: 20,
			marginBottom: Space.l,
			textAlign: 'center',
		},
		// The cards look like a pile: each one is narrower and further down than the one before.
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
