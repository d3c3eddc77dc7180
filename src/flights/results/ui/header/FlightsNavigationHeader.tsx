import type { ReactNode } from 'react';
import { ResultsHeaderFrame } from '@/ui/headers/ResultsHeaderFrame';
import { SearchDetails, type SearchDetailsProps } from './SearchDetails';
import { SearchedPlaces, type SearchedPlacesProps } from './SearchedPlaces';

interface Props extends SearchedPlacesProps, SearchDetailsProps {
	/** Unless given, the screen closes. */
	backAction?: () => void;
	/** Buttons at the right end. */
	children?: ReactNode;
}

/** Shows the search on show, and changes each part of it on a tap; between the parts, its destination. */
export const FlightsNavigationHeader = ({ backAction, children, ...search }: Props) => (
	<ResultsHeaderFrame
		backAction={backAction}
		buttons={children}
		onBoxPress={search.onChangeDestinationAirport}
	>
		<SearchedPlaces {...search} />
		<SearchDetails {...search} />
	</ResultsHeaderFrame>
);
