/*
 * Draws the map's two kinds of pins: one with the city's name and price, and a dot for a city
 * without room for them. A price pin reports its laid-out size to the parent, which can use it to
 * decide which prices fit. Selection also comes from the parent, so a tap just passes the trip up.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { convertPrice } from '@/core/prices/convertPrice';
import type { Destination } from '@/flights/results/model/anywhere/Destination';
import type { Size } from '@/flights/results/model/anywhere/mapPins';
import { MapMarker } from '@/platform/maps/MapMarker';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Radius, Roles, Space, Typography } from '@/ui/theme/theme';

interface Props {
	trip: Destination;
	isSelected: boolean;
	onPress: (trip: Destination) => void;
	/**
	 * Called after each layout, also when the size is the same as before.
	 */
	onMeasured: (city: string, size: Size) => void;
}

export function WildcardPin({ trip, isSelected, onPress, onMeasured }: Props) {
	const { city, cityName, coordinate, hidden_city: isHiddenCity, cost, regular_cost } = trip;
	const { currency_rate, currency_code } = useUserCurrencyContext();
	// Used for the spoken label; the visible prices get the same amounts, divided by 100, through
	// their own component.
	const priceOf = (cents: number) => convertPrice(cents / 100, {}, currency_rate, currency_code);
	// A real boolean: a regular cost of 0 still counts as a price, and no bare 0 can end up among
	// the children, where React Native rejects it.
	const hasRegularPrice = typeof regular_cost === 'number';
	// With a regular cost of 25000 and a cost of 12900, the label reads the city, then the price
	// for 250, then the one for 129, each converted to the user's currency.
	const texts = [cityName, ...(hasRegularPrice ? [priceOf(regular_cost)] : []), priceOf(cost)];
	const isColored = isSelected || isHiddenCity;
	const text = [styles.text, isColored && styles.lightText];
	// The look string changes with the selection or any of the texts. Later styles win, so a
	// selected hidden city has the selection's background. The selected pin lies above the other
	// prices, which lie above the dots.
	return (
		<MapMarker
			accessibilityLabel={texts.join(', ')}
			coordinate={coordinate}
			look={`${isSelected} ${texts}`}
			onPress={() => onPress(trip)}
			testID={TestIDGenerator.WildcardFlights.mapPin}
			zIndex={isSelected ? 2 : 1}
		>
			<View
				onLayout={({ nativeEvent }) => onMeasured(city, nativeEvent.layout)}
				style={[
					styles.pin,
					hasRegularPrice ? styles.twoPrices : styles.onePrice,
					isHiddenCity && styles.hiddenCity,
					isSelected && styles.selected,
				]}
			>
				<Text numberOfLines={1} style={[text, styles.name]}>
					{cityName}
				</Text>
				<View style={styles.prices}>
					{hasRegularPrice && (
						<PriceWithCurrencyText
							numberOfLines={1}
							price={regular_cost / 100}
							style={[text, styles.regular]}
						/>
					)}
					<PriceWithCurrencyText numberOfLines={1} price={cost / 100} style={text} />
				</View>
			</View>
		</MapMarker>
	);
}

/** A city without room for its price at this zoom level. */
export function WildcardDotPin({ trip }: { trip: Destination }) {
	// Has no press handler, unlike the price pin.
	return (
		<MapMarker
			accessibilityLabel={trip.cityName}
			coordinate={trip.coordinate}
			testID={TestIDGenerator.WildcardFlights.mapPin}
			zIndex={0}
		>
			<View style={[styles.dot, trip.hidden_city && styles.hiddenCity]} />
		</MapMarker>
	);
}

/** Pins stay light on a dark map, where they stand out more. */
const { surface, text, textOnColor, deal } = Roles.light;

/**
 * The minimum widths keep short names from making tiny pins; the maximum widths cut long names
 * off, as they have one line. A pin with two prices gets more room.
 */
const styles = StyleSheet.create({
	pin: {
		alignItems: 'center',
		backgroundColor: surface,
		borderRadius: Radius.small,
		boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)',
		justifyContent: 'center',
		paddingVertical: Space.xs,
	},
	onePrice: { maxWidth: 130, minWidth: 72, paddingHorizontal: 6 },
	twoPrices: { maxWidth: 160, minWidth: 90, paddingHorizontal: Space.s },
	hiddenCity: { backgroundColor: deal },
	/** The white ring makes the pin visible on a dark map. */
	selected: { backgroundColor: Colors.marine, boxShadow: '0 0 0 1.5px white' },
	text: { ...Typography.body, color: text },
	lightText: { color: textOnColor },
	name: Typography.caption,
	/** Two long prices get a line each. */
	prices: {
		columnGap: Space.xs,
		flexDirection: 'row',
		flexWrap: 'wrap',
		justifyContent: 'center',
	},
	regular: { opacity: 0.7, textDecorationLine: 'line-through' },
	dot: {
		backgroundColor: Colors.green,
		borderColor: surface,
		borderRadius: 6,
		borderWidth: 2,
		boxShadow: '0 1px 2px rgba(0, 0, 0, 0.25)',
		height: 12,
		width: 12,
	},
});
