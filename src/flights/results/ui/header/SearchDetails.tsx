/*
 * Draws the second part of the search header: dates, number of travellers and cabin, each opening
 * its own editor through a callback. The values are formatted here and come from the props alone,
 * apart from a switch that decides whether the cabin may appear. The layout is a wrapping row
 * whose dividers are clipped at the start of a line.
 */
import { StyleSheet, View } from 'react-native';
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
	/**
	 * Without it the cabin is left out, even if the switch is on.
	 */
	fareClass?: FareClass;
	onChangeDates: () => void;
	onChangePassengers: () => void;
	onChangeFareClass: () => void;
}

const { label, image } = TestIDGenerator.Flights.navigation;

/** Dates, travellers and cabin. A cabin that doesn't fit beside them moves to a second line. */
export function SearchDetails({
	departureDate,
	returnDate,
	passengers,
	fareClass,
	onChangeDates,
	onChangePassengers,
	onChangeFareClass,
}: SearchDetailsProps) {
	// Read before any condition, as hooks must run in the same order on each render.
	const hasClasses = useSwitch('isFareClassSelectionEnabled');
	// The total over the passenger counts. It serves as the visible number and also fills the
	// spoken label, since a bare number beside an icon says little.
	const travellers = Passengers.getTotalPassengersNumber(passengers);
	// Dates and travellers share one SearchDetailsRow, so they wrap as a unit, and the cabin has
	// its own and can drop below them. Each detail brings the divider before it, which is why each
	// line starts with one.
	return (
		<View style={styles.frame}>
			<View style={styles.lines}>
				<SearchDetailsRow>
					<SearchDetailDivider />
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
				</SearchDetailsRow>
				{fareClass && hasClasses && (
					<SearchDetailsRow>
						<SearchDetailDivider />
						<SearchDetail mayShrink onPress={onChangeFareClass}>
							<Picture size={12} source={Images.suggestions.seat} tint={Colors.white} />
							<SearchDetailText>{FareClassName(fareClass)}</SearchDetailText>
						</SearchDetail>
					</SearchDetailsRow>
				)}
			</View>
		</View>
	);
}

/**
 * The frame's bottom margin of -8 cancels its padding of 8: the clipping edge moves down without
 * making the header taller. The left margin of -5 pushes the leading dividers out of the frame, so
 * it has to match their width.
 */
const styles = StyleSheet.create({
	// Cuts off the divider at the start of each line, but not the touch areas below the last one.
	frame: { marginBottom: -8, overflow: 'hidden', paddingBottom: 8 },
	lines: { columnGap: 4, flexDirection: 'row', flexWrap: 'wrap', marginLeft: -5 },
});
