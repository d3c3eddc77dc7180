const mockLoaded: string[] = [];
jest.mock('@/l10n/LocalizedStrings', () => {
	mockLoaded.push('texts');
	return {};
});
jest.mock('@/l10n/language', () => ({
	loadChosenCatalogue: async () => mockLoaded.push('language'),
}));
jest.mock('./HeadlessCheck', () => {
	mockLoaded.push('app');
	return {};
});

test('no text is read before the language has loaded', async () => {
	await import('./Launcher');
	await new Promise((resolve) => setTimeout(resolve));
	expect(mockLoaded).toEqual(['language', 'app']);
});
