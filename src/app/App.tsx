import { useEffect } from 'react';
import { splash } from '@/platform/splash';
import { ErrorBoundary } from '@/ui/errors/ErrorBoundary';
import { AppNavigation } from './AppNavigation';
import { CatchAllErrorsView } from './faults/CatchAllErrorsView';
import { Providers } from './Providers';
import { useOnboarding } from './start/onboarding';
import { start } from './start/start';

/** The whole app, once the device's memory has been read; until then the splash screen stays. */
export function App() {
	useEffect(start, []);
	const isStarted = useOnboarding(({ isShown }) => isShown !== undefined);
	return isStarted && <StartedApp />;
}

function StartedApp() {
	useEffect(() => {
		splash.hide().catch(() => {});
	}, []);
	return (
		<Providers>
			<ErrorBoundary FallbackComponent={CatchAllErrorsView}>
				<AppNavigation />
			</ErrorBoundary>
		</Providers>
	);
}
