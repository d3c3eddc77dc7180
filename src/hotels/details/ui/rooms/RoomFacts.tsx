/*
 * Small lines of facts about a room rate, shared by the room's card and its details screen. Beds,
 * amenities and rewards each turn a part of the rate into lines of a picture and a text.
 * Refundability and the free amenities go through one common line component, which gives picture
 * and text the same colour. Rewards are the only part that depends on the user's currency and on
 * navigation.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { convertPrice } from '@/core/prices/convertPrice';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation } from '@/navigation/navigation';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { Highlighter } from '@/ui/text/Highlighter';
import { Fonts, Roles, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { RoomRate } from '../../model/RoomRate';

const { hotel: texts } = LocalizedStrings;

/** Bed types such as "queen" get a capital letter in every language. */
const withCapitals = (type: string) => type.replace(/\b[a-z]/g, (letter) => letter.toUpperCase());

/** One line per bed type. */
export function BedsInfo({ beds }: { beds: NonNullable<RoomRate['bedding_data']> }) {
	// The beds are an object, not a list, and its keys serve as React keys. An empty object gives
	// no lines, and a bed without a type passes an empty string to the text.
	const styles = getStyles(useTheme());
	return Object.entries(beds).map(([key, { bed_count, bed_type }]) => (
		<View key={key} style={styles.line}>
			<Picture size={24} source={Images.hotels.details.bed} />
			<Text style={styles.text}>{texts.roomBeds(bed_count, withCapitals(bed_type ?? ''))}</Text>
		</View>
	));
}

/** Says whether the rate is refundable, and which amenities are free. */
export function Amenities({ rate }: { rate: RoomRate }) {
	const styles = getStyles(useTheme());
	const { amenities } = texts;
	// A rate without amenities is read as an empty object. Both fields are then undefined, and
	// only the line on refundability is left.
	const { free_breakfast, free_wifi } = rate.rate_amenities ?? {};
	// Pictures and texts are looked up by the same number, 4 for breakfast and 5 for wifi, so the
	// two collections have to stay in step.
	const pictures = Images.hotels.amenities;
	return (
		<View style={styles.amenities}>
			<Refundability summary={rate.details_summary} />
			{free_breakfast != null && <SingleAmenity image={pictures[4]}>{amenities[4]}</SingleAmenity>}
			{free_wifi != null && <SingleAmenity image={pictures[5]}>{amenities[5]}</SingleAmenity>}
		</View>
	);
}

/**
 * Chooses between three texts. The cancellable flag is tested first, so free_cancellation and the
 * date have no effect without it.
 */
function Refundability({ summary }: { summary: RoomRate['details_summary'] }) {
	const styles = getStyles(useTheme());
	const { nonrefundable, fullyRefundable, partiallyRefundable, until } = texts.amenities;
	// A missing summary leaves the flags undefined, and the rate is then shown as nonrefundable.
	const { is_cancellable, free_cancellation, cancellableUntil } = summary ?? {};
	const image = Images.hotels.amenities.refundable;
	if (!is_cancellable) {
		return (
			<SingleAmenity color={styles.final.color} image={image}>
				{nonrefundable}
			</SingleAmenity>
		);
	}
	// The date is optional and follows either text. The word for "until" carries its own spaces
	// and appears only together with a date.
	return (
		<SingleAmenity image={image}>
			{free_cancellation ? fullyRefundable : partiallyRefundable}
			{cancellableUntil && (
				<Text>
					{` ${until} `}
					<Text style={styles.strong}>
						{DateFormatter.hotelCancellationFormat(cancellableUntil)}
					</Text>
				</Text>
			)}
		</SingleAmenity>
	);
}

interface SingleAmenityProps {
	image: PictureSource;
	/**
	 * Without a colour the line takes that of the normal text.
	 */
	color?: string;
	children: ReactNode;
}

function SingleAmenity({ image, color, children }: SingleAmenityProps) {
	const styles = getStyles(useTheme());
	// Nested texts inherit this colour, so the bold date in a refundable line needs none of its
	// own.
	const tint = color ?? styles.text.color;
	return (
		<View style={styles.line}>
			<Picture size={15} source={image} style={styles.icon} tint={tint} />
			<Text style={[styles.text, { color: tint }]}>{children}</Text>
		</View>
	);
}

interface RewardsProps {
	/** In US dollars. */
	credits: number;
	icon?: PictureSource;
	/** Adds a link to the rewards screen. */
	hasLink?: boolean;
	style?: StyleProp<ViewStyle>;
}

/** The travel credit earned by booking the room. */
export function RewardsInfo({
	credits,
	icon = Images.rewards.shieldIcon,
	hasLink,
	style,
}: RewardsProps) {
	const styles = getStyles(useTheme());
	const navigation = useAppNavigation();
	const { currency_code, currency_rate } = useUserCurrencyContext();
	// Converts the dollars to the user's currency, with cents. The same string goes into the
	// sentence and into the search words. Formatting it twice in different ways would leave the
	// highlighter with nothing to find.
	const price = convertPrice(credits, { showCents: true }, currency_rate, currency_code);
	return (
		<View style={[styles.line, style]}>
			<Picture size={16} source={icon} style={styles.icon} />
			<Highlighter
				highlightStyle={styles.earned}
				searchWords={[price]}
				style={[styles.text, hasLink && styles.rewards]}
				textToHighlight={texts.roomDetailsRewards(price)}
			>
				{hasLink && (
					<Text>
						{' '}
						<Text
							accessibilityRole="link"
							onPress={() => navigation.navigate('InnerModal', { screen: 'Rewards' })}
							style={styles.link}
						>
							{texts.roomMoreInfo}
						</Text>
					</Text>
				)}
			</Highlighter>
		</View>
	);
}

/**
 * The final style is also read as a plain value: its colour is passed on as a prop, so it must
 * keep a color entry. The same holds for the text style, which supplies the default tint.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		line: { alignItems: 'center', flexDirection: 'row', gap: 10 },
		/** As wide as the picture of a bed, so that the texts line up. */
		icon: { width: 24 },
		text: {
			...Typography.caption,
			color: colors.mutedText,
			flexShrink: 1,
			fontSize: 13,
			lineHeight: 18,
		},
		amenities: { gap: 6 },
		final: { color: colors.danger },
		strong: { fontFamily: Fonts.bold },
		rewards: { color: colors.accent },
		earned: { color: colors.success, fontFamily: Fonts.bold },
		link: { textDecorationLine: 'underline' },
	}),
);
