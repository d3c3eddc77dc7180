/*
 * Shows the return trips on a panel over the departures. A chosen departure in the store opens it,
 * and clearing that departure slides it out again. The panel stays mounted until the slide has
 * ended, then renders nothing. Inside, the state of the results decides between the searching
 * view, the empty view and the list.
 */
import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useStore } from 'zustand';
import { Constants } from '@/core/constants/Constants';
import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAnimatedNumber } from '@/ui/motion/useAnimatedNumber';
import { Roles, useTheme } from '@/ui/theme/theme';
import type { FlightResults } from '../../data/FlightResults';
import { listContent } from '../../model/results/ResultsState';
import { savingsOf } from '../../model/results/returns';
import { TripCell } from '../cell/TripCell';
import { FlightsTableHeader, headerHeight } from './FlightsTableHeader';
import { NoFlights, SearchingView } from './NoFlights';
import type { TripRow } from './TripList';
import { TripList } from './TripList';

interface Props {
	results: FlightResults;
	onPress: (trip: Trip) => void;
	density?: number;
}

/**
 * Milliseconds. Used both for the slide and for keeping the panel mounted, because a shorter stay
 * would cut the way out short.
 */
const SLIDE = 500;

/** Points. In lower windows, as in split screen, the returns also cover the chosen departure. */
const ROOM_FOR_BOTH = 500;

/** The returns, on a panel that slides up and leaves only the chosen departure visible above it. */
export function Returns({ results, onPress, density }: Props) {
	const state = useStore(results.store);
	const { height } = useWindowDimensions();
	// `TripList` uses this to scroll back to the top when the filters change.
	const list = useRef<FlashListRef<TripRow>>(null);
	const { plainPage } = Roles[useTheme()];
	const isOpen = state.departure !== undefined;
	const isInView = useLingering(isOpen, SLIDE);
	const position = useAnimatedNumber(isOpen ? 1 : 0, {
		from: 0,
		duration: SLIDE,
		easing: Easing.out(Easing.cubic),
	});

	if (!isInView) return null;
	// At 0 the panel is a full window height lower, out of view; at 1 it is in place. In a window
	// of 800 points, a position of 0.25 puts it 600 points down.
	const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [height, 0] });
	const { search, departure, shownReturns, selectedFlight, activity } = state;
	// While the panel slides away no departure is chosen, and `listContent` would no longer
	// describe the returns. The list therefore stays up until the end.
	const content = isOpen ? listContent(state) : 'trips';
	// A window of 800 points leaves the header's 40 points and one row free; a window of 450
	// leaves only the 40.
	const top = headerHeight + (height < ROOM_FOR_BOTH ? 0 : Constants.FLIGHT_ITEM_HEIGHT);
	return (
		<Animated.View style={[styles.panel, { top, transform: [{ translateY }] }]}>
			<FlightsTableHeader
				showProgressView={activity !== undefined}
				title={LocalizedStrings.flights.returningFlightHeader}
			/>
			<View style={[styles.list, { backgroundColor: plainPage }]}>
				{content === 'searching' && <SearchingView departure={departure} search={search} />}
				{(content === 'failed' || content === 'nothing') && <NoFlights results={results} />}
				{content === 'trips' && (
					<TripList
						direction="returning"
						listRef={list}
						renderTrip={(trip) => (
							<TripCell
								density={density}
								isSelected={trip.getFlightKey() === selectedFlight}
								onPress={onPress}
								separateTicketsSavings={savingsOf(trip, state)}
								showsIcon={results.showsAirlineIcons}
								trip={trip}
							/>
						)}
						results={results}
						trips={shownReturns}
					/>
				)}
			</View>
		</Animated.View>
	);
}

/** Stays true for a while after `isOn` ends, so that an animation can finish. */
function useLingering(isOn: boolean, milliseconds: number) {
	const [wasOn, setWasOn] = useState(isOn);
	useEffect(() => {
		// Turning on needs no wait. Turning off waits, and turning on again meanwhile clears that
		// timer, so a reopened panel doesn't vanish.
		const timer = setTimeout(() => setWasOn(isOn), isOn ? 0 : milliseconds);
		return () => clearTimeout(timer);
	}, [isOn, milliseconds]);
	// `isOn` counts at once, so the panel renders without waiting for the timer.
	return isOn || wasOn;
}

const styles = StyleSheet.create({
	panel: {
		bottom: 0,
		boxShadow: '0 -4px 12px rgba(0, 0, 0, 0.12)',
		left: 0,
		position: 'absolute',
		right: 0,
	},
	list: { flex: 1 },
});
