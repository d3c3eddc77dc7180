import { lazy, Suspense, useEffect } from 'react';
import { pageAddress } from '@/platform/pageAddress';
import { splash } from '@/platform/splash';
import { ErrorBoundary } from '@/ui/errors/ErrorBoundary';
import { AppNavigation } from './AppNavigation';
import { CatchAllErrorsView } from './faults/CatchAllErrorsView';
import { Providers } from './Providers';
import { start } from './start/start';
import { useOpening } from './start/useOpening';

// `?gallery` in the address of the development server shows the widgets in place of the screens.
const Screens =
	__DEV__ && /[?&]gallery/.test(pageAddress)
		? lazy(async () => ({ default: (await import('./GalleryNavigation')).GalleryNavigation }))
		: AppNavigation;

/** The whole app, once the device's memory has been read; until then the splash screen stays. */
export function App() {
	useEffect(start, []);
	const isStarted = useOpening(({ isOnboarding }) => isOnboarding !== undefined);
	return isStarted && <StartedApp />;
}

function StartedApp() {
	useEffect(() => {
		splash.hide().catch(() => {});
	}, []);
	return (
		<Providers>
			<ErrorBoundary FallbackComponent={CatchAllErrorsView}>
				<Suspense>
					<Screens />
				</Suspense>
			</ErrorBoundary>
		</Providers>
	);
}
