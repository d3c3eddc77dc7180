import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type FlightSuggestion, printableSuggestionTitle } from '@/core/places/FlightSuggestion';
import { ResultsHeaderFrame } from '@/ui/headers/ResultsHeaderFrame';
import { SearchTitle } from '@/ui/headers/SearchDetail';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { SearchDetails, type SearchDetailsProps } from './SearchDetails';

interface Props extends SearchedPlacesProps, SearchDetailsProps {
	/** Default: closes the screen. */
	backAction?: () => void;
	/** Buttons at the right end. */
	children?: ReactNode;
}

/** Shows the current search. A tap on a part of it changes that part. */
export const FlightsNavigationHeader = ({ backAction, children, ...search }: Props) => (
	<ResultsHeaderFrame
		backAction={backAction}
		buttons={children}
		onBoxPress={search.onChangeDestinationAirport}
	>
		<SearchedPlaces {...search} />
		<SearchDetails {...search} />
	</ResultsHeaderFrame>
);

interface SearchedPlacesProps {
	srcSuggestion: FlightSuggestion;
	dstSuggestion: FlightSuggestion;
	returnDate?: string;
	/** Without it, the arrow isn't a button. */
	onAirportsFlip?: () => void;
	onChangeDepartureAirport: () => void;
	/** Absent until the other place is known. */
	onChangeDestinationAirport?: () => void;
}

const { label, button } = TestIDGenerator.Flights.navigation;

function SearchedPlaces({
	srcSuggestion,
	dstSuggestion,
	returnDate,
	onAirportsFlip,
	onChangeDepartureAirport,
	onChangeDestinationAirport,
}: SearchedPlacesProps) {
	const { arrowRoundTrip, arrowOneWay } = Images.navigation;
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
				hitSlop={{ left: 8, right: 8, top: 8 }}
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

/** Characters that fit into half the row. Only longer names wrap to two lines. */
const HALF_ROW = 11;

interface PlaceNameProps {
	place: FlightSuggestion;
	onPress?: () => void;
	testID: string;
}

function PlaceName({ place, onPress, testID }: PlaceNameProps) {
	const title = printableSuggestionTitle(place);
	return (
		<SearchTitle
			numberOfLines={2}
			onPress={onPress}
			style={{ flexShrink: title.length > HALF_ROW ? 1 : 0 }}
			testID={testID}
			title={title}
		/>
	);
}

const styles = StyleSheet.create({
	row: { alignItems: 'center', flexDirection: 'row', gap: 8 },
	// Padding instead of margins makes the control easier to hit. On phones the touch areas of the
	// names reach into the gaps, so it lies above them.
	control: { paddingBottom: 3, paddingTop: 8, zIndex: 1 },
	pressed: { opacity: 0.6 },
});
