/*
 * Shows one hotel as a touchable card: the photo on top, then the name, then rating and price in
 * one row. The photo component reports the picture it shows to a ref kept by useShownPhoto, and a
 * tap reads that ref, so the caller learns which picture was visible. The colors come from a
 * palette with a light and a dark entry, from which themedStyle makes the style getter.
 */
import {
	type StyleProp,
	StyleSheet,
	Text,
	TouchableOpacity,
	View,
	type ViewStyle,
} from 'react-native';
import type { HotelRates } from '@/core/prices/hotelPrices';
import { buttonIf } from '../buttons/buttonIf';
import { UserRating } from '../rating/UserRating';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';
import { DealNameTag } from './DealNameTag';
import { HotelPhoto, useShownPhoto } from './HotelPhoto';
import { Price } from './Price';

interface Props {
	name: string;
	/** URLs; the first that loads is shown. */
	photos: readonly string[];
	/** The hotel's class. */
	stars?: number;
	/** Guest rating, out of 10. */
	rating: number;
	/**
	 * Without it the card shows neither a price nor the deal's tag.
	 */
	price?: HotelRates;
	/** Marks an exclusive rate. */
	showTarvolinRate?: boolean;
	showDiscountPercents?: boolean;
	/** Gets the URL of the visible photo. */
	onPress?: (photo?: string) => void;
	style?: StyleProp<ViewStyle>;
}

/** The classic hotel card: a photo as wide as the card, with the details below it. */
export function Hotel({
	name,
	photos,
	stars,
	rating,
	price,
	showTarvolinRate = true,
	showDiscountPercents = true,
	onPress,
	style,
}: Props) {
	const styles = getStyles(useTheme());
	const photo = useShownPhoto(photos);
	const ownRate = price?.tarvolin_new_rate;
	// The tag needs an own rate other than null, undefined or 0 that differs from the other rate:
	// 90 against 100 shows it, 100 against 100 doesn't. A missing ridevadir_low_rate counts as
	// different.
	const hasDeal = showTarvolinRate && !!ownRate && ownRate !== price?.ridevadir_low_rate;
	return (
		<TouchableOpacity
			{...buttonIf(!!onPress)}
			activeOpacity={0.75}
			onPress={() => onPress?.(photo.getShown())}
			style={[styles.card, style]}
		>
			<HotelPhoto
				hasCapitals
				height={221}
				onShow={photo.setShown}
				photos={photos}
				style={styles.photo}
			/>
			<Text numberOfLines={1} style={styles.name}>
				{name}
			</Text>
			<View style={styles.facts}>
				<UserRating rating={rating} stars={stars} style={styles.rating} />
				{price && <Price price={price} showDiscountPercents={showDiscountPercents} />}
			</View>
			{hasDeal && <DealNameTag style={styles.tag} />}
		</TouchableOpacity>
	);
}

/**
 * Both entries need the same keys, as the styles below read them in either theme.
 */
const palette = {
	light: {
		background: Colors.white,
		text: Colors.marine,
		shadow: '0 2px 8px rgba(6, 37, 67, 0.16)',
	},
	dark: { background: DarkColors.whiteTwo, text: DarkColors.marine, shadow: 'none' },
};

/**
 * The photo's negative margins cancel the card's padding of 20, so that it reaches the edges while
 * the texts stay indented. Change both together.
 */
const getStyles = themedStyle(palette, ({ background, text, shadow }) =>
	StyleSheet.create({
		card: { backgroundColor: background, boxShadow: shadow, padding: 20, paddingBottom: 0 },
		photo: { alignSelf: 'stretch', marginHorizontal: -20, marginTop: -20 },
		name: {
			color: text,
			fontFamily: Fonts.bold,
			fontSize: 16,
			lineHeight: 25,
			marginTop: 11,
		},
		facts: {
			alignItems: 'flex-end',
			flexDirection: 'row',
			gap: 12,
			justifyContent: 'space-between',
		},
		rating: { flexShrink: 1, paddingBottom: 4 },
		tag: { left: 15, position: 'absolute', top: 15 },
	}),
);
