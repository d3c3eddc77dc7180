import { useSwitch } from '@/contexts/useSwitch';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { type FareClass, FareClassName } from '@/core/passengers/FareClass';
import { type PassengerCounts, Passengers } from '@/core/passengers/Passengers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import {
	SearchDetail,
	SearchDetailDivider,
	SearchDetailsRow,
	SearchDetailText,
	SearchDetailWord,
} from '@/ui/headers/SearchDetail';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';

export interface SearchDetailsProps {
	/** "YYYY-MM-DD", like `returnDate`. */
	departureDate: string;
	returnDate?: string;
	passengers: PassengerCounts;
	fareClass?: FareClass;
	onChangeDates: () => void;
	onChangePassengers: () => void;
	onChangeFareClass: () => void;
}

const { label, image } = TestIDGenerator.Flights.navigation;

/** Dates, travellers and cabin in a small line. */
export function SearchDetails({
	departureDate,
	returnDate,
	passengers,
	fareClass,
	onChangeDates,
	onChangePassengers,
	onChangeFareClass,
}: SearchDetailsProps) {
	const hasClasses = useSwitch('isFareClassSelectionEnabled');
	const travellers = Passengers.getTotalPassengersNumber(passengers);
	return (
		<SearchDetailsRow>
			<SearchDetail mayShrink onPress={onChangeDates} testID={label.date}>
				<SearchDetailText>
					{DateFormatter.suggestionsFormat(departureDate, returnDate)}
				</SearchDetailText>
			</SearchDetail>
			<SearchDetailDivider />
			<SearchDetail
				label={LocalizedStrings.suggestions.travelers(travellers)}
				onPress={onChangePassengers}
			>
				<Picture
					size={12}
					source={Images.suggestions.user}
					testID={returnDate ? image.roundTrip : image.oneWay}
					tint={Colors.white}
				/>
				<SearchDetailText>{travellers}</SearchDetailText>
			</SearchDetail>
			{fareClass && hasClasses && (
				<>
					<SearchDetailDivider />
					<SearchDetail label={FareClassName(fareClass)} isLast onPress={onChangeFareClass}>
						<Picture size={12} source={Images.suggestions.seat} tint={Colors.white} />
						<SearchDetailWord>{FareClassName(fareClass)}</SearchDetailWord>
					</SearchDetail>
				</>
			)}
		</SearchDetailsRow>
	);
}
