/*
 * Lays a black shade and the price drawer over the list, and keeps the state that opens them.
 * `usePriceAdvice` turns the results store into a prediction, an open flag and a `toggle`, which
 * fit the props of `PriceAdvice`. Taps on the shade and on the drawer both end in `onOpenChange`,
 * so neither component holds the open state.
 */
import { useState } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { useStore } from 'zustand';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { FlightSearch } from '@/core/searches/FlightSearch';
import { useAnimatedNumber } from '@/ui/motion/useAnimatedNumber';
import type { FlightResults } from '../../data/FlightResults';
import { usePricePrediction } from '../../data/usePricePrediction';
import type { PricePrediction } from '../../model/PricePrediction';
import { hasModifiedFilters, shownTrips } from '../../model/results/ResultsState';
import { PricePredictionDrawer } from './PricePredictionDrawer';

interface Props {
	prediction: PricePrediction;
	isOpen: boolean;
	onOpenChange: (isOpen: boolean) => void;
}

/** The drawer with the price advice. The list darkens while it is open. */
export function PriceAdvice({ prediction, isOpen, onOpenChange }: Props) {
	// Only the opacity is animated. `pointerEvents` follows `isOpen` at once, so the shade stops
	// taking taps as soon as closing begins, even if it is still partly visible.
	const opacity = useAnimatedNumber(isOpen ? 0.6 : 0, { from: 0, duration: 250 });
	return (
		<>
			<Animated.View
				style={[
					StyleSheet.absoluteFill,
					styles.shade,
					{ opacity, pointerEvents: isOpen ? 'auto' : 'none' },
				]}
			>
				<Pressable
					accessible={false}
					onPress={() => onOpenChange(false)}
					style={styles.fill}
					tabIndex={-1}
				/>
			</Animated.View>
			<PricePredictionDrawer
				isExpanded={isOpen}
				onExpandedChange={onOpenChange}
				prediction={prediction}
			/>
		</>
	);
}

/** The prediction for the listed trips, and whether it is open. Filtered trips have none. */
export function usePriceAdvice(results: FlightResults) {
	const state = useStore(results.store);
	const prediction = usePricePrediction(results);
	// Holds the search instead of a boolean: once the store has another search object, the drawer
	// counts as closed without any reset.
	const [openFor, setOpenFor] = useState<FlightSearch>();
	const isOpen = openFor === state.search;
	const isShown =
		shownTrips(state).length > 0 && !hasModifiedFilters(state) && state.activity !== 'loading';

	const toggle = (wanted: boolean) => {
		// A repeated request is neither reported to analytics nor stored.
		if (wanted === isOpen) return;
		AnalyticsHelper.addTapButtonEvent(wanted ? 'show_prediction' : 'hide_prediction', 'Flights');
		setOpenFor(wanted ? state.search : undefined);
	};
	return { prediction: isShown ? prediction : undefined, isOpen, toggle };
}

const styles = StyleSheet.create({
	shade: { backgroundColor: 'black' },
	fill: { flex: 1 },
});
