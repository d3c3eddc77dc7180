/*
 * Shows the places, dates and times of a car search in the header of the results and makes them
 * tappable. The handlers come from `useSearchEditing`, except for sharing, which passes the search
 * to `shareCars`. The header keeps no copy of the search, so an edit becomes visible only when a
 * new `search` arrives.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DateFormatter } from '@/core/dates/DateFormatter';
import type { CarSearchParams } from '@/core/searches/CarSearchParams';
import { ResultsHeaderFrame } from '@/ui/headers/ResultsHeaderFrame';
import {
	SearchDetail,
	SearchDetailsRow,
	SearchDetailText,
	SearchTitle,
} from '@/ui/headers/SearchDetail';
import { NavigationBarShareButton } from '@/ui/screen/navigationBarButtons';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Space } from '@/ui/theme/theme';
import { isReturned } from '../../../model/results/carSearch';
import { shareCars } from './shareCars';
import { TimeButton } from './TimeButton';
import { useSearchEditing } from './useSearchEditing';

const { header, share, button } = TestIDGenerator.Cars.navigation;

/** Shows the current search. A tap on a part of it changes that part. */
export function CarsNavigationHeader({ search }: { search: CarSearchParams }) {
	// Places are changed one end at a time, so `changePlace` takes the end. Both date buttons
	// share `changeDates`, and both time buttons hand a complete set of rental times to
	// `changeTimes`.
	const { changePlace, changeDates, changeTimes } = useSearchEditing(search);
	const { initialPickupDate, initialDropoffDate } = search;
	// When `isReturned` holds, the pick-up name stands for both ends; otherwise a dash and the
	// drop-off name follow. Both names can shrink, so a long one gives way instead of pushing the
	// other out.
	return (
		<ResultsHeaderFrame
			backTestID={button.back}
			buttons={<NavigationBarShareButton _testID={share} onPress={() => shareCars(search)} />}
		>
			<View accessibilityRole="header" style={styles.places}>
				<SearchTitle
					onPress={() => changePlace('pickup')}
					style={styles.place}
					testID={header.pickup}
					title={search.initialPickupCityName}
				/>
				{!isReturned(search) && (
					<>
						<Text style={[styles.dash, styles.placeDash]}>-</Text>
						<SearchTitle
							onPress={() => changePlace('dropoff')}
							style={styles.place}
							testID={header.dropoff}
							title={search.initialDropoffCityName}
						/>
					</>
				)}
			</View>
			<View style={styles.moments}>
				<SearchDetailsRow>
					<DateButton date={initialPickupDate} onPress={changeDates} testID={header.pickupDate} />
					<TimeButton end="pickup" onChange={changeTimes} rental={search} />
					<Text style={styles.dash}>-</Text>
				</SearchDetailsRow>
				<SearchDetailsRow>
					<DateButton date={initialDropoffDate} onPress={changeDates} testID={header.dropoffDate} />
					<TimeButton end="dropoff" onChange={changeTimes} rental={search} />
				</SearchDetailsRow>
			</View>
		</ResultsHeaderFrame>
	);
}

type DateProps = { date: string; onPress: () => void; testID: string };

function DateButton({ date, onPress, testID }: DateProps) {
	// The comma leads over to the time, which `TimeButton` draws right after the date.
	const text = `${DateFormatter.carHeaderDateFormat(date)},`;
	return (
		<SearchDetail onPress={onPress} testID={testID}>
			<SearchDetailText>{text}</SearchDetailText>
		</SearchDetail>
	);
}

/**
 * Each end of the rental is one item of `moments`, so a wrap falls between pick-up and drop-off.
 * The dash belongs to the first item and stays behind the pick-up time.
 */
const styles = StyleSheet.create({
	places: { alignItems: 'center', flexDirection: 'row', gap: Space.s },
	place: { flexShrink: 1 },
	/** Wraps on narrow phones. */
	moments: { columnGap: 6, flexDirection: 'row', flexWrap: 'wrap' },
	// Aligned with the texts beside it.
	dash: { color: Colors.white, paddingBottom: 6 },
	placeDash: { paddingBottom: 3, paddingTop: 8 },
});
