/*
 * Joins the results store and the price prediction into what a drawer needs: the prediction if it
 * may be shown, whether it is open, and a `toggle` that reports each change to analytics.
 */
import { useState } from 'react';
import { useStore } from 'zustand';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { FlightSearch } from '@/core/searches/FlightSearch';
import type { FlightResults } from '../../data/FlightResults';
import { usePricePrediction } from '../../data/usePricePrediction';
import { hasModifiedFilters, shownTrips } from '../../model/results/ResultsState';

/** What is predicted for the trips on show, and whether the user has pulled it up. Filtered trips have no prediction. */
export function usePriceAdvice(results: FlightResults) {
	const state = useStore(results.store);
	const prediction = usePricePrediction(results);
	const [openFor, setOpenFor] = useState<FlightSearch>();
	// Compares objects, so a new search closes the drawer by itself.
	const isOpen = openFor === state.search;
	// Withholds the prediction but leaves `openFor` alone: when the filters are reset within the
	// same search, the drawer is open again.
	const isShown =
		shownTrips(state).length > 0 && !hasModifiedFilters(state) && state.activity !== 'loading';

	const toggle = (wanted: boolean) => {
		if (wanted === isOpen) return;
		AnalyticsHelper.addTapButtonEvent(wanted ? 'show_prediction' : 'hide_prediction', 'Flights');
		setOpenFor(wanted ? state.search : undefined);
	};
	return { prediction: isShown ? prediction : undefined, isOpen, toggle };
}
