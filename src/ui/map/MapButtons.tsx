/*
 * Stacks up to two buttons over the lower right corner of a map. A button appears only when its
 * handler is passed, so the caller chooses the set by what it hands over. The upper one rounds its
 * top corners and the lower one its bottom corners, which makes the pair look like a single panel.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import type { PictureSource } from '../images/PictureSource';
import { useBottomInset } from '../screen/useBottomInset';
import { Radius, Roles, useTheme } from '../theme/theme';

interface Props {
	/** Both buttons are optional. */
	onHotelsPress?: () => void;
	/**
	 * Called on each press, whether or not `isLocated` is set; that flag only swaps the picture.
	 */
	onLocationPress?: () => void;
	/** The map shows the user's position. */
	isLocated?: boolean;
}

/** The buttons in the corner of a hotel map: to the hotels, and to the user's position. */
export function MapButtons({ onHotelsPress, onLocationPress, isLocated }: Props) {
	const { hotelLocation, currentLocation, currentLocationOn } = Images.hotels.map;
	const { search, hotel } = LocalizedStrings;
	// The inset is added to the margin: with an inset of 24, the column ends 44 points above the
	// bottom edge.
	return (
		<View style={[styles.column, { bottom: 20 + useBottomInset() }]}>
			{onHotelsPress && (
				<MapButton
					label={search.typeHotels}
					onPress={onHotelsPress}
					picture={hotelLocation}
					place="top"
				/>
			)}
			{onLocationPress && (
				<MapButton
					label={hotel.booking.customer.location}
					onPress={onLocationPress}
					picture={isLocated ? currentLocationOn : currentLocation}
					place="bottom"
				/>
			)}
		</View>
	);
}

interface MapButtonProps {
	label: string;
	picture: PictureSource;
	/**
	 * Also the key of the style that rounds the corners, so the names must match those in
	 * `styles`.
	 */
	place: 'top' | 'bottom';
	onPress: () => void;
}

function MapButton({ label, picture, place, onPress }: MapButtonProps) {
	const { page: backgroundColor } = Roles[useTheme()];
	return (
		<Pressable
			accessibilityLabel={label}
			accessibilityRole="button"
			onPress={onPress}
			style={({ pressed }) => [
				styles.button,
				styles[place],
				{ backgroundColor },
				pressed && styles.pressed,
			]}
		>
			<Picture size={20} source={picture} />
		</Pressable>
	);
}

/**
 * The lower button moves up by 2 points, so the pair is 60 + 60 - 2 = 118 high. `pressed` comes
 * after `button` in the style list, so its opacity wins.
 */
const styles = StyleSheet.create({
	column: { position: 'absolute', right: 20 },
	button: { alignItems: 'center', height: 60, justifyContent: 'center', opacity: 0.9, width: 52 },
	pressed: { opacity: 0.8 },
	top: { borderTopLeftRadius: Radius.medium, borderTopRightRadius: Radius.medium },
	bottom: {
		borderBottomLeftRadius: Radius.medium,
		borderBottomRightRadius: Radius.medium,
		marginTop: -2,
	},
});
