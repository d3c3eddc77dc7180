/*
 * Draws a component that throws on purpose, then checks what the fallback and the offline banner
 * do. The simulated device sets the connection, and the journal records calls to platform
 * services, so tests can count reports and read the copied text. Device, stored data and journal
 * are shared by the tests and therefore reset before each one.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { journal } from '@/platform/journal';
import { scriptUpdates } from '@/platform/services/scriptUpdates';
import { ErrorBoundary } from '@/ui/errors/ErrorBoundary';
import '../requestCache';
import { CatchAllErrorsView } from './CatchAllErrorsView';
import { NetworkErrorBanner } from './NetworkErrorBanner';

function Broken({ message }: { message: string }): never {
	throw new Error(message);
}

/**
 * Given at the start so that `SafeAreaProvider` draws its children at once, without waiting for a
 * measurement.
 */
const metrics = {
	frame: { x: 0, y: 0, width: 390, height: 844 },
	insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const drawBroken = (message: string) => {
	render(
		<SafeAreaProvider initialMetrics={metrics}>
			<ErrorBoundary FallbackComponent={CatchAllErrorsView}>
				<Broken message={message} />
			</ErrorBoundary>
			<NetworkErrorBanner />
		</SafeAreaProvider>,
	);
	// React logs errors that a boundary catches. This crash is intended, so the recorded calls are
	// dropped.
	jest.mocked(console.error).mockClear();
	jest.mocked(console.warn).mockClear();
};

beforeEach(() => {
	simulatedDevice.reset();
	LocalDataStorage.clearAllData();
	journal.clear();
});

test('a crash shows an apology and a restart button, and the offline banner still works', async () => {
	// The stub keeps the button from restarting anything and records how it was called.
	const restart = jest.spyOn(scriptUpdates, 'restart').mockReturnValue();
	drawBroken('No trip');
	expect(screen.queryByText(/No trip/)).toBeNull();
	expect(journal.read('crashReporter', 'recordError')).toHaveLength(1);
	// A newer update may have mended the crash.
	await waitFor(() => expect(journal.read('scriptUpdates', 'sync')).toHaveLength(1));

	// `act` lets the banner redraw before the next line looks for it.
	act(() => simulatedDevice.set({ connection: 'offline' }));
	expect(screen.getByRole('alert')).toBeTruthy();
	act(() => simulatedDevice.set({ connection: 'online' }));
	expect(screen.queryByRole('alert')).toBeNull();

	fireEvent.click(screen.getByText('Restart App'));
	expect(restart).toHaveBeenCalledWith('always');
});

test('developers see and copy the cause', () => {
	// Has to be set before drawing, because the view reads the mode only when it mounts.
	LocalDataStorage.setConfigOverrides({ isDeveloperMode: true });
	drawBroken('No trip');
	expect(screen.getByText('No trip')).toBeTruthy();
	fireEvent.click(screen.getByText('Copy Error Message'));
	expect(journal.read('clipboard').at(-1)?.args).toEqual({ text: 'No trip' });
});

test('only the part that crashed disappears when it has no fallback', () => {
	render(
		<>
			<ErrorBoundary>
				<Broken message="" />
			</ErrorBoundary>
			<Text>Deals</Text>
		</>,
	);
	jest.mocked(console.error).mockClear();
	expect(screen.getByText('Deals')).toBeTruthy();
	// Unlike the crash in the first test, this one leaves no entry with the crash reporter.
	expect(journal.read('crashReporter', 'recordError')).toHaveLength(0);
});
