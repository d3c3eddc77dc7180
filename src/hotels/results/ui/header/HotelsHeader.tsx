/*
 * Draws the header of the results from the search in the store and offers the map toggle and the
 * share button. Taps on the destination, the dates or the party go to the handlers of
 * `useSearchEditing`. The toggle depends on the caller's `canShowMap` as well as on the store,
 * because the caller knows whether the map may be displayed at all.
 */
import { StyleSheet, View } from 'react-native';
import { useStore } from 'zustand';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { hasMaps } from '@/core/maps/hasMaps';
import { Passengers } from '@/core/passengers/Passengers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { ResultsHeaderFrame } from '@/ui/headers/ResultsHeaderFrame';
import {
	SearchDetail,
	SearchDetailDivider,
	SearchDetailsRow,
	SearchDetailText,
	SearchTitle,
} from '@/ui/headers/SearchDetail';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { ToggleViewTypeButton } from '@/ui/map/ToggleViewTypeButton';
import { NavigationBarShareButton } from '@/ui/screen/navigationBarButtons';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { keptForScreenReaders } from '@/ui/text/keptForScreenReaders';
import { Colors } from '@/ui/theme/Colors';
import type { HotelResults } from '../../data/HotelResults';
import { shareHotels } from './shareHotels';
import { useSearchEditing } from './useSearchEditing';

/**
 * The test IDs come from the flights navigation, so the hotel destination is found under
 * `fromAirport`.
 */
const { label } = TestIDGenerator.Flights.navigation;
const { hotel } = LocalizedStrings;

interface Props {
	results: HotelResults;
	canShowMap: boolean;
}

/** Shows the search. A tap on one of its parts changes that part. */
export function HotelsHeader({ results, canShowMap }: Props) {
	const { city, checkin, checkout, rooms, passengers } = useStore(
		results.store,
		({ search }) => search,
	);
	// The toggle works if the map is shown or has a region. Before the first hotels, a user in the
	// list can't open the map, but one already on the map can still go back to the list, provided
	// that `canShowMap` is true.
	const isMapShown = useStore(results.store, ({ showMap }) => showMap);
	// The first hotels of a search place the map.
	const isMapPlaced = useStore(results.store, ({ mapRegion }) => mapRegion !== undefined);
	// Tapping the box around the header and tapping the title share one handler, so both change
	// the destination.
	const { onChangeDestination, onChangeDates, onChangeParty } = useSearchEditing(results);
	// Guests are counted as one total over all passenger types, while rooms are a separate number
	// in the search.
	const guests = Passengers.getTotalPassengersNumber(passengers);
	return (
		<ResultsHeaderFrame
			buttons={
				<>
					{hasMaps() && (
						<ToggleViewTypeButton
							disabled={!canShowMap || !(isMapShown || isMapPlaced)}
							isMapShown={isMapShown}
							onToggle={() => results.toggleMap()}
						/>
					)}
					<NavigationBarShareButton onPress={() => shareHotels(results.state)} />
				</>
			}
			onBoxPress={onChangeDestination}
		>
			<View accessibilityRole="header">
				<SearchTitle onPress={onChangeDestination} testID={label.fromAirport} title={city.city} />
			</View>
			<SearchDetailsRow>
				<SearchDetail mayShrink onPress={onChangeDates} testID={label.date}>
					<SearchDetailText>{DateFormatter.suggestionsFormat(checkin, checkout)}</SearchDetailText>
				</SearchDetail>
				<SearchDetailDivider />
				<SearchDetail onPress={onChangeParty}>
					<Count
						count={rooms}
						label={hotel.numberOfRooms(rooms)}
						picture={Images.hotels.details.roomIcon}
					/>
					<Count
						count={guests}
						label={hotel.numberOfGuests(guests)}
						picture={Images.suggestions.user}
					/>
				</SearchDetail>
			</SearchDetailsRow>
		</ResultsHeaderFrame>
	);
}

type CountProps = { picture: PictureSource; count: number; label: string };

/**
 * The visible text is a bare number beside an icon, so the label has to say what is counted. It
 * arrives already worded for the count, as singular and plural forms differ between languages.
 */
const Count = ({ picture, count, label: name }: CountProps) => (
	<View
		{...keptForScreenReaders}
		accessibilityLabel={name}
		accessibilityRole="image"
		style={styles.count}
	>
		<Picture size={13} source={picture} tint={Colors.white} />
		<SearchDetailText>{count}</SearchDetailText>
	</View>
);

const styles = StyleSheet.create({
	count: { alignItems: 'center', flexDirection: 'row', gap: 4 },
});
