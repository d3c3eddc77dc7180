import type { RouteProp } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { printableErrorMessage } from '@/core/backend/backendErrors';
import { reportError } from '@/core/errors';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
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
	const showOutcome = useShowOutcome();
	const isEmpty = data?.length === 0;
	const tell = useEffectEvent(() => {
		const { alerts, dashboard } = LocalizedStrings;
		if (isEmpty) {
			reportError('Stories', new Error(`No results for requested airport: '${city}'`));
		}
		const text = isEmpty ? dashboard.stories.errorNotFound(city) : printableErrorMessage(error);
		showOutcome(() => AlertHelper.showInfo(alerts.error, text, onClose));
	});
	useEffect(() => {
		if (isEmpty || error) tell();
	}, [isEmpty, error]);

	if (!data || isEmpty) return <LoadingScreen />;
	return <Stories data={startWithTour(data, tour)} isInitiallyPaused onClose={onClose} />;
}
