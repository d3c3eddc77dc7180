/*
 * Draws one booking as a card that can be pressed anywhere, and passes the whole booking to the
 * callback. A strip at the top holds the creation date and the code, and is left out if both are
 * missing. Below it come a small picture and the texts with the price.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { CityImageURL } from '@/core/links/CityImageURL';
import { Images } from '@/ui/images/Images';
import {
	DefaultPriceTextOptionsWithCents,
	PriceWithCurrencyText,
} from '@/ui/price/PriceWithCurrencyText';
import { RemoteImage } from '@/ui/remoteImages/RemoteImage';
import { Fonts, Radius, Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import type { Booking } from '../../model/trips/Booking';

interface Props {
	booking: Booking;
	onPress: (booking: Booking) => void;
}

const { profileBookingDateFormat } = DateFormatter;

/** A booking as a card. */
export function BookingView({ booking, onPress }: Props) {
	const styles = getStyles(useTheme());
	// For the picture, `imageCity` goes before `image`, and `type` selects the local default.
	// Setting `image` also makes the picture fit inside its frame instead of using the component's
	// own mode.
	const { type, code, create_at, when, whenBack, infoMain, infoSub1, cost, image, imageCity } =
		booking;
	// Empty parts are filtered out before joining, so no stray separator appears. Parts 'A' and
	// 'B' give 'A  |  B', while 'A' with an empty second part gives just 'A'.
	const details = [profileBookingDateFormat(when, whenBack), infoSub1];
	return (
		<Pressable
			accessibilityRole="button"
			onPress={() => onPress(booking)}
			style={({ pressed }) => [styles.card, pressed && styles.pressed]}
		>
			{!!(create_at || code) && (
				<View style={styles.strip}>
					<Text style={styles.label}>{profileBookingDateFormat(create_at)}</Text>
					<Text style={[styles.label, styles.code]}>{code}</Text>
				</View>
			)}
			<View style={styles.body}>
				<RemoteImage
					defaultImage={Images.bookings[type]}
					defaultImageResizeMode="contain"
					resizeMode={image ? 'contain' : undefined}
					showLoading={false}
					style={styles.picture}
					url={imageCity ? CityImageURL(imageCity, 640) : image}
				/>
				<View style={styles.texts}>
					<Text style={styles.title}>{infoMain}</Text>
					<Text style={styles.details}>{details.filter(Boolean).join('  |  ')}</Text>
					<PriceWithCurrencyText
						options={DefaultPriceTextOptionsWithCents}
						price={cost}
						style={styles.price}
					/>
				</View>
			</View>
		</Pressable>
	);
}

/**
 * The card clips its content so that the strip's background follows the rounded corners. The strip
 * keeps its own background while pressed, so the pressed colour shows in the part below it.
 */
const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		card: {
			backgroundColor: colors.surface,
			borderColor: colors.line,
			borderRadius: Radius.large,
			borderWidth: 1,
			marginBottom: Space.m,
			marginHorizontal: Space.m,
			overflow: 'hidden',
		},
		pressed: { backgroundColor: colors.pressed },
		strip: {
			backgroundColor: colors.page,
			flexDirection: 'row',
			justifyContent: 'space-between',
			minHeight: 32,
			paddingHorizontal: Space.m,
			paddingVertical: Space.s,
		},
		label: { ...Typography.label, color: colors.mutedText },
		code: { fontFamily: Fonts.medium },
		body: { alignItems: 'center', flexDirection: 'row', gap: Space.m, padding: Space.m },
		picture: { borderRadius: Radius.medium, height: 48, width: 48 },
		texts: { flex: 1, gap: Space.xs },
		title: { ...Typography.heading, color: colors.text },
		details: { ...Typography.label, color: colors.mutedText },
		price: { ...Typography.body, color: colors.text },
	}),
);
