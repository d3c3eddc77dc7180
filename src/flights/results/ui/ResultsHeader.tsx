/*
 * Draws the header of the flight results from the live state of the results store. Subscribing to
 * that store redraws the title, the share button and the alert star as the search changes. Taps go
 * the other way, through the editing handlers, the share sheet and the price alert.
 */
import { useStore } from 'zustand';
import type { FlightResults } from '../data/FlightResults';
import { shownTrips } from '../model/results/ResultsState';
import { canBeTracked } from '../model/search/canBeTracked';
import { paramsOf } from '../model/search/FlightSearch';
import { FlightsNavigationButtons } from './header/FlightsNavigationButtons';
import { FlightsNavigationHeader } from './header/FlightsNavigationHeader';
import { shareSearch } from './shareSearch';
import { usePriceAlert } from './usePriceAlert';
import { useSearchEditing } from './useSearchEditing';

interface Props {
	results: FlightResults;
	cameFromAnywhere: boolean;
	/** From the returns to the departures; unless given, the screen closes. */
	onBack?: () => void;
	/**
	 * Called on each tap of the favourite button, whether the alert is being switched on or off.
	 */
	onToggleAlert: () => void;
}

export function ResultsHeader({ results, cameFromAnywhere, onBack, onToggleAlert }: Props) {
	const state = useStore(results.store);
	const editing = useSearchEditing(results, cameFromAnywhere);
	const alert = usePriceAlert(results);
	return (
		<FlightsNavigationHeader {...paramsOf(state.search)} {...editing} backAction={onBack}>
			<FlightsNavigationButtons
				didTapShare={() => shareSearch(results.state)}
				didToggleFavoritesButton={() => {
					// The caller hears of the tap first, before the alert starts to change.
					onToggleAlert();
					alert.toggle();
				}}
				hasResults={shownTrips(state).length > 0}
				isFavoriteChanging={alert.isChanging}
				isFavorited={alert.isTracked}
				showFavoriteButton={canBeTracked(state.search)}
			/>
		</FlightsNavigationHeader>
	);
}
