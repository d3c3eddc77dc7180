import { useStore } from 'zustand';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { avoidGMS } from '@/core/device/avoidGMS';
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
import { ToggleViewTypeButton } from '@/ui/map/ToggleViewTypeButton';
import { NavigationBarShareButton } from '@/ui/screen/NavigationBarShareButton';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import type { HotelResults } from '../../data/HotelResults';
import { shareHotels } from './shareHotels';
import { useSearchEditing } from './useSearchEditing';

const { label } = TestIDGenerator.Flights.navigation;
const { numberOfRooms: rooms, numberOfGuests } = LocalizedStrings.hotel;

/** Shows what was searched for, and changes each part of it on a tap. */
export function HotelsHeader({ results }: { results: HotelResults }) {
	const { cityName, checkin, checkout, numberOfRooms, passengers } = useStore(
		results.store,
		({ search }) => search,
	);
	const isMapShown = useStore(results.store, ({ showMap }) => showMap);
	const { onChangeDestination, onChangeDates, onChangeParty } = useSearchEditing(results);
	const guests = Passengers.getTotalPassengersNumber(passengers);
	return (
		<ResultsHeaderFrame
			buttons={
				<>
					{!avoidGMS() && (
						<ToggleViewTypeButton isMapShown={isMapShown} onToggle={() => results.toggleMap()} />
					)}
					<NavigationBarShareButton onPress={() => shareHotels(results.state)} />
				</>
			}
			onBoxPress={onChangeDestination}
		>
			<SearchTitle onPress={onChangeDestination} testID={label.fromAirport} title={cityName} />
			<SearchDetailsRow>
				<SearchDetail onPress={onChangeDates} testID={label.date}>
					<SearchDetailText>{DateFormatter.suggestionsFormat(checkin, checkout)}</SearchDetailText>
				</SearchDetail>
				<SearchDetailDivider />
				<SearchDetail
					label={`${rooms(numberOfRooms)}, ${numberOfGuests(guests)}`}
					onPress={onChangeParty}
				>
					<Picture size={14} source={Images.hotels.details.roomIcon} tint={Colors.white} />
					<SearchDetailText>{numberOfRooms}</SearchDetailText>
					<Picture size={12} source={Images.suggestions.user} tint={Colors.white} />
					<SearchDetailText>{guests}</SearchDetailText>
				</SearchDetail>
			</SearchDetailsRow>
		</ResultsHeaderFrame>
	);
}
