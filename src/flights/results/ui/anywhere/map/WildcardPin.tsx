import { StyleSheet, Text, View } from 'react-native';
import { useUserCurrencyContext } from '@/contexts/session';
import { convertPrice } from '@/core/prices/convertPrice';
import type { Size } from '@/flights/results/model/anywhere/mapPins';
import { MapMarker } from '@/platform/MapMarker';
import { PriceWithCurrencyText } from '@/ui/price/PriceWithCurrencyText';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';
import type { Destination } from '../../../model/anywhere/Destination';

interface Props {
	trip: Destination;
	isSelected: boolean;
	onPress: (trip: Destination) => void;
	onMeasured: (city: string, size: Size) => void;
}

/** A city with its price. */
export function WildcardPin({ trip, isSelected, onPress, onMeasured }: Props) {
	const { city, cityName, coordinate, hidden_city: isHiddenCity, cost, regular_cost } = trip;
	const { currency_rate, currency_code } = useUserCurrencyContext();
	const price = convertPrice(cost / 100, {}, currency_rate, currency_code);
	const hasRegularPrice = regular_cost !== undefined;
	const isColored = isSelected || isHiddenCity;
	const text = [styles.text, isColored && styles.lightText];
	return (
		<MapMarker
			accessibilityLabel={`${cityName}, ${price}`}
			coordinate={coordinate}
			look={`${isSelected} ${price} ${regular_cost}`}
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

const styles = StyleSheet.create({
	pin: {
		alignItems: 'center',
		backgroundColor: Colors.white,
		borderRadius: 4,
		boxShadow: '0 1px 3px rgba(0, 0, 0, 0.25)',
		justifyContent: 'center',
		paddingVertical: 4,
	},
	onePrice: { maxWidth: 130, minWidth: 72, paddingHorizontal: 6 },
	twoPrices: { maxWidth: 160, minWidth: 90, paddingHorizontal: 8 },
	hiddenCity: { backgroundColor: Colors.darkishPink },
	/** The ring sets it off from a dark map. */
	selected: { backgroundColor: Colors.marine, boxShadow: '0 0 0 1.5px white' },
	text: { color: Colors.marine, fontFamily: Fonts.medium, fontSize: 14 },
	lightText: { color: Colors.white },
	name: { fontSize: 12 },
	prices: { flexDirection: 'row', gap: 4 },
	regular: { opacity: 0.7, textDecorationLine: 'line-through' },
});
