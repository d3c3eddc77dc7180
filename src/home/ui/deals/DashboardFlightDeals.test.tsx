/*
 * Checks how the flight section picks its origin when preferences, a stored choice and a switch
 * change while it is shown. The savings tab is mocked to print the origin it gets, so the tests
 * need that tab to be the one on screen.
 */
import { WithScreen } from '@test/renderScreen';
import { act, render, screen } from '@testing-library/react';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { DashboardFlightDeals } from './DashboardFlightDeals';

// The default value makes a missing origin visible as "from anywhere".
jest.mock('./savings/DashboardTopSavingsTab', () => ({
	DashboardTopSavingsTab: ({ originIata = 'anywhere' }) => `from ${originIata}`,
}));

test('the deals leave from the home airport of the current user', () => {
	LocalDataStorage.setUserPreferences({ airport: 'BOS' });
	render(<DashboardFlightDeals queryParams={undefined} />, { wrapper: WithScreen });
	expect(screen.getByText('from BOS')).toBeTruthy();
	act(() => LocalDataStorage.setUserPreferences(null));
	expect(screen.getByText('from anywhere')).toBeTruthy();
});

test('a stored origin counts while the user may change it', () => {
	LocalDataStorage.setDealsAirport('MIA');
	render(<DashboardFlightDeals queryParams={undefined} />, { wrapper: WithScreen });
	for (const [isOn, text] of [
		[false, 'from anywhere'],
		[true, 'from MIA'],
		[false, 'from anywhere'],
	] as const) {
		// Turning the switch off and on again shows that the stored origin is ignored meanwhile,
		// not deleted.
		act(() => LocalDataStorage.setConfigOverrides({ isDealsLocationChangeEnabled: isOn }));
		expect(screen.getByText(text)).toBeTruthy();
	}
});
