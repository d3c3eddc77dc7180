import { useStore } from 'zustand';
import type { FlightResults } from '../../data/FlightResults';
import { canBeTracked } from '../../model/priceAlert';
import { FlightsNavigationButtons } from './FlightsNavigationButtons';
import { FlightsNavigationHeader } from './FlightsNavigationHeader';
import { shareSearch } from './shareSearch';
import { usePriceAlert } from './usePriceAlert';
import { useSearchEditing } from './useSearchEditing';

interface Props {
	results: FlightResults;
	cameFromAnywhere: boolean;
	/** From the returns to the departures; unless given, the screen closes. */
	onBack?: () => void;
	onToggleAlert: () => void;
}

export function ResultsHeader({ results, cameFromAnywhere, onBack, onToggleAlert }: Props) {
	const search = useStore(results.store, (state) => state.search);
	const hasResults = useStore(results.store, ({ departures }) => departures.length > 0);
	const editing = useSearchEditing(results, cameFromAnywhere);
	const alert = usePriceAlert(results);
	return (
		<FlightsNavigationHeader {...search} {...editing} backAction={onBack}>
			<FlightsNavigationButtons
				didTapShare={() => shareSearch(results.state)}
				didToggleFavoritesButton={() => {
					onToggleAlert();
					alert.toggle();
				}}
				hasResults={hasResults}
				isFavoriteChanging={alert.isChanging}
				isFavorited={alert.isTracked}
				showFavoriteButton={canBeTracked(search)}
			/>
		</FlightsNavigationHeader>
	);
}
