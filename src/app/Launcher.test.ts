/**
 * Checks the order in which the launcher loads its modules, and its retry after a failed import.
 * The mocks log to `mockLoaded` when they are loaded or called.
 */
const mockLoaded: string[] = [];
jest.mock('@/l10n/LocalizedStrings', () => {
	mockLoaded.push('texts');
	return {};
});
jest.mock('@/l10n/language', () => ({
	loadChosenCatalogue: async () => mockLoaded.push('language'),
}));
let mockIsConnected = true;
jest.mock('./HeadlessCheck', () => {
	if (!mockIsConnected) throw new Error('Loading module failed');
	mockLoaded.push('app');
	return {};
});

test('no text is read before the language has loaded', async () => {
	await import('./Launcher');
	await new Promise((resolve) => setTimeout(resolve));
	expect(mockLoaded).toEqual(['language', 'app']);
});

test('a start without a connection goes on when the connection returns', async () => {
	jest.useFakeTimers();
	// The first test has already run the launcher; without a reset the import would return the
	// cached module and load nothing.
	jest.resetModules();
	mockIsConnected = false;
	await import('./Launcher');
	await jest.advanceTimersByTimeAsync(60_000);
	expect(console.warn).toHaveBeenCalledWith('Launcher', expect.any(Error));
	jest.mocked(console.warn).mockClear();

	mockIsConnected = true;
	// Failed attempts have logged 'language' too, so the list is emptied before the retry is
	// checked.
	mockLoaded.splice(0);
	dispatchEvent(new Event('online'));
	await jest.advanceTimersByTimeAsync(0);
	expect(mockLoaded).toEqual(['language', 'app']);
});
