/*
 * Puts the picker screen together: the calendar, the chart of flight prices and the button that
 * returns the dates. The three share the selection through a store, which is filled from the route
 * params when the screen mounts and reset when it leaves. One price loader per picker feeds both
 * calendar and chart, and it is opened only after the entrance delay and only for searches that
 * have prices. The button closes the screen first and then calls the callback from the params.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useToday } from '@/contexts/useToday';
import { DatePickerSelectionType } from '@/core/constants/DatePickerSelectionType';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { isAnywhere } from '@/core/places/FlightSuggestion';
import { hasTrackedCabin } from '@/core/searches/FlightSearch';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import type { ThemedOptions } from '@/navigation/ScreenTable';
import { keyboard } from '@/platform/screen/keyboard';
import { Button } from '@/ui/buttons/Button';
import { ReviewHelper } from '@/ui/review/ReviewHelper';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { NavigationBarCloseButton } from '@/ui/screen/navigationBarButtons';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { getLightHeaderOptions } from '@/ui/theme/navigationOptions';
import { Roles, themedStyle, useTheme } from '@/ui/theme/theme';
import { FlexPrices } from '../../data/dates/FlexPrices';
import { useDatePickerSelectionStore } from '../../data/dates/useDatePickerSelectionStore';
import type { FlexSearch } from '../../model/dates/flexPrices';
import type { DatePickerParams, SearchModalRoutes } from '../../routes';
import { Calendar } from './Calendar';
import { Flex } from './Flex';

export const DatePickerNavigationOptions: ThemedOptions = ({ theme }) => ({
	...getLightHeaderOptions(theme.dark ? 'dark' : 'light'),
	title: LocalizedStrings.calendar.headerTitle,
	// A function, because the tint colour comes from the header at the time it is drawn.
	headerLeft: ({ tintColor }) => (
		<NavigationBarCloseButton
			_testID={TestIDGenerator.DatePicker.navigation.button.close}
			tintColor={tintColor}
		/>
	),
});

/** Picks one or two dates for a search, with flight prices for the days around them. */
export function DatePicker({ route }: { route: RouteProp<SearchModalRoutes, 'DatePicker'> }) {
	const { params } = route;
	const { isReady, prices, showsPrices, today } = useDatePicker(params);
	const styles = getStyles(useTheme());
	return (
		<SafeAreaView edges={DeviceProfile.isPad ? [] : ['bottom']} style={styles.screen}>
			{isReady && (
				// A picker that has stayed open overnight gets the calendar of the new day.
				<Calendar
					key={today}
					prices={prices}
					showsPrices={showsPrices}
					viewType={params.viewType}
				/>
			)}
			<View style={styles.divider} />
			<View style={styles.chart}>{showsPrices && <Flex prices={prices} />}</View>
			<ConfirmButton params={params} />
			{!isReady && <LoadingScreen style={styles.screen} />}
		</SafeAreaView>
	);
}

/** Milliseconds for the screen's entrance, before its many days are rendered. */
const ENTRANCE = 200;

/** The flights whose prices are shown. They need both ends of the route, so "Anywhere" has none. */
function pricedSearch(params: DatePickerParams): FlexSearch | undefined {
	// Hotels, cabins without tracked prices and routes with a missing end have none. The class
	// only decides whether there are prices and isn't passed on: JFK to LAX in economy gives from,
	// to and passengers.
	const { viewType, fromAirportCode: from, toAirportCode: to, passengers, fareClass } = params;
	if (viewType !== SuggestionsViewType.FLIGHTS || !hasTrackedCabin({ fareClass })) return undefined;
	if (!from || !to || isAnywhere({ code: to, _slug: to })) return undefined;
	return { from, to, passengers };
}

/** Keeps the selection and its prices while the picker is open. */
function useDatePicker(params: DatePickerParams) {
	// Created through an initializer, so that one instance lasts as long as the picker. The effect
	// below depends on it and would reload the prices if it changed with each render.
	const [prices] = useState(() => new FlexPrices());
	const [isReady, setIsReady] = useState(false);
	const today = useToday();

	// Has to stand before the next effect: effects run in order of declaration, so the selection
	// is filled before its past days are dropped. The calendar mounts later still, once isReady is
	// set, and finds the dates in place.
	useEffect(() => {
		const { initialize, reset } = useDatePickerSelectionStore.getState();
		// An empty string stands for "no first day", and a null return date becomes undefined.
		initialize(params.fromDate ?? '', params.toDate ?? undefined, params.type);
		keyboard.dismiss();
		const entrance = setTimeout(() => setIsReady(true), ENTRANCE);
		// A picker closed within the entrance time must not become ready any more, and its dates
		// must not stay behind in the shared store.
		return () => {
			clearTimeout(entrance);
			reset();
		};
	}, [params]);

	// Runs on mount, when the picker becomes ready and when the day changes. The cleanup closes
	// the prices before each new run, so a change of day starts again with a fresh load. On the
	// first run isReady is still false, so past days are dropped but nothing is loaded.
	useEffect(() => {
		useDatePickerSelectionStore.getState().dropPastDays(today);
		const search = pricedSearch(params);
		if (isReady && search) prices.open(search);
		return () => prices.close();
	}, [params, prices, isReady, today]);

	// Doesn't wait for isReady, so the chart takes its place while the screen is still coming in.
	return { isReady, prices, showsPrices: pricedSearch(params) !== undefined, today };
}

const { searchButtonSearch } = LocalizedStrings.suggestions;

/** Shows the chosen dates, and returns them when tapped. */
function ConfirmButton({ params }: { params: DatePickerParams }) {
	const { searchButtonTitle = searchButtonSearch, viewType, didTapSearchButton } = params;
	const { fromDate, toDate, type } = useDatePickerSelectionStore();
	const { disabled } = Roles[useTheme()];
	const close = useCloseScreen();

	// A close that reports failure ends the tap without a mark or an answer; this is what keeps a
	// second tap from returning the dates twice. The callback comes last, so it finds the picker
	// closed and can navigate itself.
	const didTap = () => {
		if (!close()) return;
		if (viewType === SuggestionsViewType.HOTELS) ReviewHelper.mark('HOTEL_SEARCH');
		if (viewType === SuggestionsViewType.FLIGHTS) ReviewHelper.mark('FLIGHT_SEARCH');
		didTapSearchButton.value({ fromDate, toDate });
	};
	// Without a first day the text below consists of the title alone, as the empty string is put
	// in instead of a formatted date.
	const isDisabled = !fromDate || (type === DatePickerSelectionType.ROUND_TRIP && !toDate);
	return (
		<Button
			_testID={TestIDGenerator.DatePicker.searchButton}
			disabled={isDisabled}
			disablePressAnimation
			onPress={didTap}
			style={[confirmShape, isDisabled && { backgroundColor: disabled }]}
			text={`${searchButtonTitle} ${fromDate && DateFormatter.suggestionsFormat(fromDate, toDate)}`}
			textStyle={confirmText}
		/>
	);
}

/** As wide as the screen. */
const confirmShape = { minHeight: 50 };
const confirmText = { fontSize: 16 };

/**
 * The dark theme takes its line colour from the roles themselves; the light one sets its own.
 */
const palette = {
	light: { ...Roles.light, line: Colors.whiteSix },
	dark: Roles.dark,
};

/**
 * The chart's box fills the height that is left. It is rendered even without prices and so keeps
 * the button at the bottom.
 */
const getStyles = themedStyle(palette, ({ surface, line }) =>
	StyleSheet.create({
		screen: { backgroundColor: surface, flex: 1 },
		divider: { backgroundColor: line, height: 1 },
		chart: { flex: 1 },
	}),
);
