/*
 * Shows a hotel's photo on the left and its name, rating and price button on the right, and
 * reports a press to its owner. The rates decide whether a discount badge and a bar naming our own
 * rate are laid over the photo. The price itself is worked out separately, so it appears with or
 * without a discount.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { HotelResult } from '@/core/hotels/HotelResult';
import { convertRates, getHotelPrice } from '@/core/prices/hotelPrices';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button, ButtonShape } from '@/ui/buttons/Button';
import { HotelPhoto } from '@/ui/hotels/HotelPhoto';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { UserRating } from '@/ui/rating/UserRating';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { FittedText } from '@/ui/text/FittedText';
import { raisedCard } from '@/ui/theme/raisedCard';
import { Fonts, Radius, Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	hotel: HotelResult;
	onOpen: (hotel: HotelResult) => void;
}

const texts = LocalizedStrings.hotel;

/** The card of the hotel whose pin is selected. */
export function HotelInfoView({ hotel, onOpen }: Props) {
	const styles = getStyles(useTheme());
	const { name, photos, rates, ratings } = hotel;
	// Undefined for a hotel without rates, which then gets neither badge nor bar.
	const saving = rates && convertRates(rates);
	// Our own rate is only mentioned if it saves something.
	const percents = saving?.isTarvolinRate ? saving.discount : 0;
	const { gesture, title } = TestIDGenerator.Hotels.map.infoView;
	// Shared by the card and the button inside it. The innermost pressable takes the touch, so a
	// press on the button calls onOpen once, not twice.
	const open = () => onOpen(hotel);
	return (
		<View style={styles.place}>
			<Pressable
				// Screen readers use the button inside.
				accessible={false}
				onPress={open}
				style={styles.card}
				tabIndex={-1}
				testID={gesture}
			>
				<View style={styles.half}>
					<HotelPhoto
						captionStyle={!!percents && styles.captionAboveBar}
						height={137}
						photos={photos}
						style={styles.photo}
					/>
					{!!percents && (
						<>
							<View style={styles.badge}>
								<Text style={styles.mark}>{texts.percentOff(percents)}</Text>
							</View>
							<View style={styles.bar}>
								<FittedText style={styles.mark}>{LocalizedStrings.deals.tarvolinRate}</FittedText>
							</View>
						</>
					)}
				</View>
				<View style={styles.half}>
					<Text numberOfLines={3} style={styles.name} testID={title}>
						{name}
					</Text>
					<UserRating rating={ratings.review_rating} stars={ratings.star_rating} />
					<View style={styles.space} />
					<Button onPress={open} style={[ButtonShape.normal, styles.book]}>
						<PriceWithCurrencyText
							price={getHotelPrice(hotel)}
							transformPrice={(price) => (
								<FittedText style={styles.price}>
									{price}
									<Text style={styles.night}>{texts.mapPricePerNight}</Text>
								</FittedText>
							)}
						/>
					</Button>
				</View>
			</Pressable>
		</View>
	);
}

/**
 * Badge and bar are positioned absolutely, so they cover the photo without changing the layout.
 * The caption's bottom of 36 clears the bar, which is 30 high, by 6; change the two together. The
 * bar repeats the photo's small radius at its lower corners, as it would otherwise stick out of
 * the rounded photo. The two halves share the row equally, and the flexible space in the right one
 * pushes the button to the bottom.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		// Touches beside the card reach the map.
		place: { maxWidth: 532, padding: Space.m, pointerEvents: 'box-none', width: '100%' },
		card: { ...raisedCard(colors), flexDirection: 'row', gap: 10, padding: 10 },
		half: { flex: 1 },
		photo: { borderRadius: Radius.small },
		captionAboveBar: { bottom: 36 },
		name: { color: colors.text, fontFamily: Fonts.bold, fontSize: 14, marginBottom: Space.xs },
		space: { flex: 1 },
		book: { paddingHorizontal: Space.s },
		price: { color: colors.textOnColor, fontFamily: Fonts.bold, fontSize: 16 },
		night: { fontFamily: Fonts.medium },
		badge: {
			backgroundColor: 'rgba(255, 60, 60, 0.9)',
			borderRadius: 6,
			height: 40,
			justifyContent: 'center',
			left: 6,
			paddingHorizontal: 8,
			position: 'absolute',
			top: 6,
		},
		bar: {
			alignItems: 'center',
			backgroundColor: 'rgba(0, 0, 0, 0.4)',
			borderBottomLeftRadius: Radius.small,
			borderBottomRightRadius: Radius.small,
			bottom: 0,
			height: 30,
			justifyContent: 'center',
			left: 0,
			position: 'absolute',
			right: 0,
		},
		mark: { color: colors.textOnColor, fontFamily: Fonts.medium, fontSize: 14 },
	}),
);
