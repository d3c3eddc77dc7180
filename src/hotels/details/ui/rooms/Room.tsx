/*
 * Draws one room rate as a card with a photo, facts, a price and buttons. The card holds no state:
 * taps are handed to the callbacks together with the rate. Whether the rate is an own one decides
 * much of the layout: own rates may show a promo text and carry the deal tag, the others get a
 * button for more details instead. One price object feeds both the price and the percentage on the
 * tag.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { convertRates } from '@/core/prices/hotelPrices';
import { hotelRatesOf } from '@/core/prices/priceBreakdown';
import { plainText } from '@/core/text/markup';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Button } from '@/ui/buttons/Button';
import { DealNameTag } from '@/ui/hotels/DealNameTag';
import { HotelPhoto } from '@/ui/hotels/HotelPhoto';
import { PriceNew } from '@/ui/hotels/Price';
import { Images } from '@/ui/images/Images';
import { FadeIn } from '@/ui/motion/FadeIn';
import { raisedCard } from '@/ui/theme/raisedCard';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { displayRateOf, isOwnRate, type RoomRate, roomPhotoOf } from '../../model/RoomRate';
import { MoreButton } from '../MoreButton';
import { Amenities, BedsInfo, RewardsInfo } from './RoomFacts';

interface RoomCardProps {
	rate: RoomRate;
	width: number;
	/**
	 * The callbacks take the rate as an argument, so a list can give the same functions to all its
	 * cards. A function made anew for each drawing would defeat the memo below, which compares
	 * props by identity.
	 */
	didSelectRoom: (rate: RoomRate) => void;
	didTapMoreDetails: (rate: RoomRate) => void;
	/** Explains the total of the stay. */
	didTapPriceInfo: (rate: RoomRate) => void;
}

const { roomMoreDetails, selectRoom } = LocalizedStrings.hotel;

/** The card of a room rate. Drawn cards are kept while more rooms follow. */
export const Room = memo(function Room({
	rate,
	width,
	didSelectRoom,
	didTapMoreDetails,
	didTapPriceInfo,
}: RoomCardProps) {
	const styles = getStyles(useTheme());
	const { title, price_details, bedding_data, credits } = rate;
	// There may be no photo. HotelPhoto then gets an empty list, not a list with an undefined
	// entry.
	const photo = roomPhotoOf(rate);
	const price = hotelRatesOf(displayRateOf(rate));
	const isOwn = isOwnRate(rate);
	// The value is false for rates that aren't own ones and an empty string when there is no promo
	// title. The double negation further down turns both into "draw nothing". The credits get the
	// same treatment, since a bare 0 outside a Text would be an error in React Native.
	const promo = isOwn && plainText(price_details.promo?.title ?? '');
	return (
		<FadeIn delay={0} style={[styles.card, { width }]}>
			<HotelPhoto hasCapitals height={221} photos={photo ? [photo] : []} style={styles.photo} />
			<View style={styles.facts}>
				<Text numberOfLines={2} style={styles.name}>
					{title}
				</Text>
				{!!promo && (
					<Text numberOfLines={3} style={styles.promo}>
						{promo}
					</Text>
				)}
				{bedding_data && <BedsInfo beds={bedding_data} />}
				<Amenities rate={rate} />
				{!!credits && credits > 0 && (
					<RewardsInfo credits={credits} hasLink icon={Images.flights.info} />
				)}
			</View>
			<View style={styles.foot}>
				<PriceNew isAtLeft onPriceInfoPress={() => didTapPriceInfo(rate)} price={price} />
				<View style={styles.buttons}>
					{!isOwn && (
						<MoreButton
							onPress={() => didTapMoreDetails(rate)}
							style={styles.button}
							text={roomMoreDetails}
						/>
					)}
					<Button onPress={() => didSelectRoom(rate)} style={styles.button} text={selectRoom} />
				</View>
			</View>
			{isOwn && (
				<DealNameTag
					backgroundType="dark"
					percentOff={convertRates(price).discount}
					style={styles.tag}
				/>
			)}
		</FadeIn>
	);
});

/**
 * Shared by the card and its tag. An absolutely placed child ignores its parent's padding, so the
 * tag adds it by hand: 20 + 10 = 30 from the card's edges, which is 10 inside the corner of the
 * photo.
 */
const PADDING = 20;

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: { ...raisedCard(colors), padding: PADDING },
		photo: { borderRadius: Radius.small },
		facts: { flexGrow: 1, gap: Space.s, marginVertical: Space.m },
		name: { ...Typography.heading, color: colors.text, fontFamily: Fonts.bold },
		promo: { ...Typography.body2, color: colors.deal, lineHeight: 19 },
		/** Large amounts and long words push the buttons onto a line of their own. */
		foot: {
			alignItems: 'flex-end',
			columnGap: Space.m,
			flexDirection: 'row',
			flexWrap: 'wrap',
			justifyContent: 'space-between',
			rowGap: Space.m,
		},
		buttons: {
			flexDirection: 'row',
			flexGrow: 1,
			gap: Space.s,
			justifyContent: 'flex-end',
			maxWidth: '100%',
		},
		button: { borderRadius: Radius.medium, flexShrink: 1, minHeight: 44 },
		tag: { left: PADDING + 10, position: 'absolute', top: PADDING + 10 },
	}),
);
