/*
 * Draws one hotel's price as a map marker and hands taps to the map's control. Selection comes
 * from the store, the currency from the session, and together with the hotel they give the pin's
 * colour and text. Both go into the marker's look, such as "deal $80", so a change of either
 * redraws it.
 */
import { memo } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useStore } from 'zustand';
import { useUserCurrencyContext } from '@/contexts/session';
import type { HotelResult } from '@/core/hotels/HotelResult';
import { convertPrice } from '@/core/prices/convertPrice';
import { getHotelPrice, getHotelType } from '@/core/prices/hotelPrices';
import { MapMarker } from '@/platform/maps/MapMarker';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';
import type { MapControl } from './MapControl';

interface Props {
	hotel: HotelResult;
	control: MapControl;
}

/**
 * A pin with the price per night. Memoized and redrawn only for a new `look`, because there are
 * many.
 */
export const PricePin = memo(function PricePin({ hotel, control }: Props) {
	// Selects a boolean rather than the selected hotel. When the selection moves from one pin to
	// another, the result changes for those two, and the other pins don't render again.
	const isSelected = useStore(control.store, ({ selectedHotel }) => selectedHotel?.id === hotel.id);
	const { currency_rate, currency_code } = useUserCurrencyContext();
	const price = convertPrice(getHotelPrice(hotel), {}, currency_rate, currency_code);
	// Being selected outranks the type of the hotel, so a selected deal loses its deal colour
	// until it is deselected.
	const kind = isSelected ? 'selected' : getHotelType(hotel);
	const { lat: latitude, lng: longitude } = hotel.location;
	return (
		<MapMarker
			accessibilityLabel={`${hotel.name}, ${price}`}
			anchor="bottom"
			coordinate={{ latitude, longitude }}
			look={`${kind} ${price}`}
			onPress={() => control.tapPin(hotel)}
			testID={`price-pin-${hotel.id}`}
			zIndex={isSelected ? 9999 : 1}
		>
			<View style={styles.pin}>
				<View style={[styles.box, { backgroundColor: fills[kind] }]}>
					<Text numberOfLines={1} style={[styles.price, kind !== 'regular' && styles.lightPrice]}>
						{price}
					</Text>
				</View>
				<View style={[styles.tip, { borderTopColor: fills[kind] }]} />
			</View>
		</MapMarker>
	);
});

/**
 * Needs an entry for each kind a pin can have. The box and its tip take the same fill, so they
 * look like one shape; on fills other than the regular white the price is drawn in white.
 */
const fills = { selected: Colors.clearBlueTwo, deal: Colors.darkishPink, regular: Colors.white };

/**
 * The tip is a triangle made of borders on an empty view: the transparent sides of 8 each make it
 * 16 wide, and the coloured top border makes it 4 high. It is the lowest part of the pin, so the
 * bottom anchor puts its point on the hotel.
 */
const styles = StyleSheet.create({
	pin: { alignItems: 'center' },
	box: { borderRadius: 2, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)' },
	price: {
		color: Colors.marine,
		fontFamily: Fonts.medium,
		fontSize: 14,
		marginHorizontal: 8,
		marginVertical: 6,
	},
	lightPrice: { color: Colors.white },
	tip: {
		borderLeftColor: 'transparent',
		borderLeftWidth: 8,
		borderRightColor: 'transparent',
		borderRightWidth: 8,
		borderTopWidth: 4,
	},
});
