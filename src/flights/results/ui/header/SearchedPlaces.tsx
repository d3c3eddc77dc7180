/*
 * Draws the two places of a search with an arrow between them that can swap them. Each name is a
 * button that opens the choice of that place, and a control without a callback is disabled.
 * Nothing is stored here: the names and the arrow follow the props, so a swap shows once the
 * parent passes the places in their new order.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { type FlightSuggestion, printableSuggestionTitle } from '@/core/places/FlightSuggestion';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Fonts } from '@/ui/theme/theme';

export interface SearchedPlacesProps {
	srcSuggestion: FlightSuggestion;
	dstSuggestion: FlightSuggestion;
	/**
	 * Only its presence counts here: it selects the round-trip arrow, and the date itself isn't
	 * shown.
	 */
	returnDate?: string;
	/** Without it the arrow is no button. */
	onAirportsFlip?: () => void;
	onChangeDepartureAirport: () => void;
	/** Absent until the other place is known. */
	onChangeDestinationAirport?: () => void;
}

const { label, button } = TestIDGenerator.Flights.navigation;

export function SearchedPlaces({
	srcSuggestion,
	dstSuggestion,
	returnDate,
	onAirportsFlip,
	onChangeDepartureAirport,
	onChangeDestinationAirport,
}: SearchedPlacesProps) {
	const { arrowRoundTrip, arrowOneWay } = Images.navigation;
	// The arrow is a picture, so its spoken label is made of both titles, for example "Paris ⇄
	// Rome".
	return (
		<View style={styles.row}>
			<PlaceName
				onPress={onChangeDepartureAirport}
				place={srcSuggestion}
				testID={label.fromAirport}
			/>
			<Pressable
				accessibilityLabel={[srcSuggestion, dstSuggestion]
					.map(printableSuggestionTitle)
					.join(' ⇄ ')}
				accessibilityRole="button"
				disabled={!onAirportsFlip}
				hitSlop={{ top: 8 }}
				onPress={onAirportsFlip}
				style={({ pressed }) => [styles.control, pressed && styles.pressed]}
				testID={button.airportSwapper}
			>
				<Picture size={16} source={returnDate ? arrowRoundTrip : arrowOneWay} />
			</Pressable>
			<PlaceName
				onPress={onChangeDestinationAirport}
				place={dstSuggestion}
				testID={label.toAirport}
			/>
		</View>
	);
}

/** Characters that fit into half the row: only a longer name gives way, over two lines. */
const HALF_ROW = 11;

interface PlaceNameProps {
	place: FlightSuggestion;
	/**
	 * Undefined disables the press but leaves the name looking the same.
	 */
	onPress?: () => void;
	testID: string;
}

function PlaceName({ place, onPress, testID }: PlaceNameProps) {
	// The length decides who yields when the row is too narrow. A title of 11 characters gets
	// flexShrink 0 and keeps its width; one of 12 gets 1, shrinks and may wrap. If both are long,
	// both shrink.
	const title = printableSuggestionTitle(place);
	return (
		<Pressable
			accessibilityRole="button"
			disabled={!onPress}
			hitSlop={{ left: 13, right: 13, top: 8 }}
			onPress={onPress}
			style={({ pressed }) => [
				styles.control,
				{ flexShrink: title.length > HALF_ROW ? 1 : 0 },
				pressed && styles.pressed,
			]}
			testID={testID}
		>
			<Text maxFontSizeMultiplier={1.3} numberOfLines={2} style={styles.name}>
				{title}
			</Text>
		</Pressable>
	);
}

const styles = StyleSheet.create({
	row: { alignItems: 'center', flexDirection: 'row', gap: 8 },
	// The room around the text belongs to the controls: the next ones are close below.
	control: { paddingBottom: 3, paddingTop: 8 },
	name: { color: Colors.white, fontFamily: Fonts.bold, fontSize: 16, lineHeight: 19 },
	pressed: { opacity: 0.6 },
});
