/*
 * Renders a promotional card: a picture with an optional discount badge, then the title and one or
 * two price rows. The presence of an original price decides both how many rows there are and which
 * label the total carries. All content comes from the props, and the component keeps no state of
 * its own. Colours follow the current theme through the style factory at the end.
 */
import { StyleSheet, Text, View } from 'react-native';
import { CityImageURL } from '@/core/links/CityImageURL';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../images/Images';
import {
	DefaultPriceTextOptionsWithCents,
	PriceWithCurrencyText,
} from '../price/PriceWithCurrencyText';
import { RemoteImage } from '../remoteImages/RemoteImage';
import { Colors } from '../theme/Colors';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';

/**
 * Read once when the module loads, whereas the label for a card without an original price is
 * looked up on each render.
 */
const { section1FlightOriginalTotal, section1FlightTarvolinTotal } = LocalizedStrings.about;

interface Props {
	title: string;
	/** US dollars, as `originalPrice`. */
	totalPrice: number;
	/** The price elsewhere, shown above the total. */
	originalPrice?: number;
	/** Shown on the picture. */
	discount?: string;
	/** The picture shows the city of this airport. */
	airportCodeForImage?: string;
}

/** A card that advertises a flight. */
export function FlightPromo({
	title,
	totalPrice,
	originalPrice,
	discount,
	airportCodeForImage,
}: Props) {
	const styles = getStyles(useTheme());
	// Compares with undefined, so an original price of 0 still gets its row. The same flag picks
	// the label of the total, which keeps the two rows worded as a pair.
	const hasOriginal = originalPrice !== undefined;
	// The discount is tested with `!!` because an empty string would otherwise be left as a bare
	// child of a View, where React Native expects text to sit inside a Text.
	return (
		<View style={styles.card}>
			<View style={styles.picture}>
				<RemoteImage
					defaultImage={Images.flights.promoImage}
					defaultImageResizeMode="cover"
					style={styles.image}
					url={airportCodeForImage && CityImageURL(airportCodeForImage, 640)}
				/>
				{!!discount && <Text style={styles.discount}>{discount}</Text>}
			</View>
			<View style={styles.description}>
				<Text style={styles.title}>{title}</Text>
				{hasOriginal && (
					<View style={styles.row}>
						<Text style={styles.label}>{section1FlightOriginalTotal}</Text>
						<PriceWithCurrencyText
							options={DefaultPriceTextOptionsWithCents}
							price={originalPrice}
							style={styles.originalPrice}
						/>
					</View>
				)}
				<View style={styles.row}>
					<Text style={styles.label}>
						{hasOriginal ? section1FlightTarvolinTotal : LocalizedStrings.flights.promoTotal}
					</Text>
					<PriceWithCurrencyText
						options={DefaultPriceTextOptionsWithCents}
						price={totalPrice}
						style={styles.price}
					/>
				</View>
			</View>
		</View>
	);
}

/**
 * The picture takes its height from the card's width: 331 wide gives 221 high, and the image fills
 * that box. Hiding the overflow makes the picture follow the card's rounded corners. The badge
 * stays white in both themes, as it lies on the picture and not on the card's surface.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			backgroundColor: colors.surface,
			borderColor: colors.line,
			borderRadius: Radius.large,
			borderWidth: 1,
			overflow: 'hidden',
		},
		picture: { aspectRatio: 331 / 221 },
		image: { height: '100%', width: '100%' },
		discount: {
			...Typography.title,
			backgroundColor: Colors.white,
			borderRadius: Radius.small,
			bottom: Space.m,
			color: colors.deal,
			paddingHorizontal: Space.s,
			paddingVertical: Space.xs,
			position: 'absolute',
			right: Space.m,
		},
		description: { gap: Space.s, padding: Space.l },
		title: { ...Typography.heading, color: colors.text },
		row: {
			alignItems: 'center',
			flexDirection: 'row',
			gap: Space.m,
			justifyContent: 'space-between',
		},
		label: {
			...Typography.label,
			color: colors.mutedText,
			flexShrink: 1,
			fontFamily: Fonts.medium,
			textTransform: 'uppercase',
		},
		originalPrice: { ...Typography.body2, color: colors.mutedText },
		price: { ...Typography.price, color: colors.success },
	}),
);
