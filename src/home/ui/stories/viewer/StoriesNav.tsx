/*
 * Shows the story viewer for a route whose params have one of two shapes. Ready stories go
 * straight to `Stories`, while a `city` first has its groups loaded. If that fails or finds
 * nothing, a message is requested, with closing the screen as its callback.
 */
import type { RouteProp } from '@react-navigation/native';
import { useEffect } from 'react';
import { printableErrorMessage } from '@/core/backend/backendErrors';
import { reportError } from '@/core/errors';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { useFailureMessage } from '@/ui/popups/useFailureMessage';
import { LoadingScreen } from '@/ui/screen/LoadingScreen';
import { usePhotosBeneathStatusBar } from '@/ui/screen/usePhotosBeneathStatusBar';
import { useStoryGroups } from '../../../data/stories';
import { startWithTour } from '../../../model/stories/StoriesState';
import type { HomeOverlayRoutes } from '../../../routes';
import { Stories } from './Stories';

export function StoriesNav({
	route: { params },
}: {
	route: RouteProp<HomeOverlayRoutes, 'Stories'>;
}) {
	const close = useCloseScreen();
	usePhotosBeneathStatusBar();
	// The presence of the key decides, and also tells TypeScript which shape the params have.
	return 'city' in params ? (
		<StoriesLoader {...params} onClose={close} />
	) : (
		<Stories {...params} onClose={close} />
	);
}

interface LoaderProps {
	city: string;
	tour?: string;
	onClose: () => void;
}

/** Loads the stories of a link, which only contains a place. */
function StoriesLoader({ city, tour, onClose }: LoaderProps) {
	const { data, error } = useStoryGroups({ airport: city });
	// False while loading, as `data` is still undefined then. Only a finished, empty result is
	// reported.
	const isEmpty = data?.length === 0;
	// An effect, so that rendering again with the same result doesn't report it again.
	useEffect(() => {
		if (isEmpty) reportError('Stories', new Error(`No results for requested airport: '${city}'`));
	}, [isEmpty, city]);
	// An empty result comes first, since it need not have an error to print.
	const explain = () =>
		isEmpty ? LocalizedStrings.dashboard.stories.errorNotFound(city) : printableErrorMessage(error);
	useFailureMessage(isEmpty || error !== null, explain, onClose);

	if (!data || isEmpty) return <LoadingScreen />;
	return (
		<Stories
			data={startWithTour(data, tour)}
			isInitiallyPaused
			// Another link starts from its own first story.
			key={`${city} ${tour}`}
			onClose={onClose}
		/>
	);
}
