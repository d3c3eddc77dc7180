/*
 * Shows a still map with the hotel's pin and, below it, the address as underlined text, all within
 * one button. The map loads first and reports back through `onReady`; only then is the pin added.
 * A tap logs an analytics event and opens the `Map` screen in the `InnerModal` navigator, handing
 * over the hotel, the formatted dates and a function that draws its pin there.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { HotelLocation } from '@/core/hotels/HotelResult';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { LiveParam } from '@/navigation/LiveParam';
import { useAppNavigation } from '@/navigation/navigation';
import { MapMarker } from '@/platform/maps/MapMarker';
import { MapSurface } from '@/platform/maps/MapSurface';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { Roles, Space, Typography, themedStyle, useTheme } from '@/ui/theme/theme';
import { fullAddress, type HotelDetailsResponse } from '../../model/HotelDetails';
import { CLOSE } from '../../model/objectMap';

interface Props {
	/**
	 * `location` is required here, so the caller has to check that the hotel has one before
	 * rendering the map.
	 */
	hotel: HotelDetailsResponse & { location: HotelLocation };
	/** "YYYY-MM-DD", like `checkout`. */
	checkin: string;
	checkout: string;
}

/** Degrees. Android draws the pin slightly below the middle. */
const NORTH_OF_PIN = DeviceProfile.isAndroid ? 0.00025 : 0;

/**
 * The preview takes `pin` when `tarvolin_new_rate` is null or missing, or when there are no rates
 * at all. Any number, even 0, selects `pinTarvolin`.
 */
const { pin, pinTarvolin } = Images.hotels.map;

/** A static map with the hotel's address. A tap opens the full map. */
export function MapSnapshot({ hotel, checkin, checkout }: Props) {
	const navigation = useAppNavigation();
	const theme = useTheme();
	const styles = getStyles(theme);
	// Stays true once the map has loaded, so the marker is not removed again while this component
	// is mounted.
	const [isReady, setReady] = useState(false);
	const { lat: latitude, lng: longitude } = hotel.location;
	const place = { latitude, longitude };
	// When this is empty, the text below the map is left out and the button is announced with the
	// general map label instead.
	const address = fullAddress(hotel);

	// Draws the pin on the full map, not here. Unlike the one in the preview it carries the
	// hotel's name for screen readers and is `pin` whatever the rates are.
	const drawPin = () => (
		<MapMarker accessibilityLabel={hotel.name} anchor="bottom" coordinate={place} key={hotel.name}>
			<Picture source={pin} />
		</MapMarker>
	);
	const open = () => {
		AnalyticsHelper.addTapButtonEvent('open_full_map', 'MapSnapshot');
		navigation.navigate('InnerModal', {
			screen: 'Map',
			params: {
				dates: DateFormatter.hotelSearchFormat(checkin, checkout),
				hotelName: hotel.name,
				isSingleObjectMode: true,
				mapItemToPin: new LiveParam(drawPin),
				objects: [hotel],
			},
		});
	};
	return (
		<Pressable
			accessibilityLabel={address || LocalizedStrings.hotel.map}
			accessibilityRole="button"
			onPress={open}
			style={({ pressed }) => [styles.block, pressed && styles.pressed]}
		>
			<MapSurface
				colorScheme={theme}
				initialRegion={{ latitude: latitude + NORTH_OF_PIN, longitude, ...CLOSE }}
				isInteractive={false}
				loadingBackground={Roles[theme].surface}
				onReady={() => setReady(true)}
				style={styles.map}
			>
				{isReady && (
					<MapMarker anchor="bottom" coordinate={place}>
						<Picture source={hotel.rates?.tarvolin_new_rate == null ? pin : pinTarvolin} />
					</MapMarker>
				)}
			</MapSurface>
			{!!address && <Text style={styles.address}>{address}</Text>}
		</Pressable>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		block: { marginBottom: 10, marginHorizontal: Space.l },
		pressed: { opacity: 0.9 },
		map: { borderRadius: 10, height: 340 },
		address: {
			...Typography.body2,
			color: colors.mutedText,
			paddingVertical: 10,
			textDecorationLine: 'underline',
		},
	}),
);
