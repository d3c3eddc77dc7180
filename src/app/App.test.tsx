import { fireEvent, render, screen } from '@testing-library/react';
import { App } from './App';

test('opens on the home tab and reaches the other three', () => {
	render(<App />);
	expect(screen.getByTestId('Placeholder.Dashboard')).toBeTruthy();
	for (const [tab, route] of [
		['Search', 'Search'],
		['Trips', 'Favorites'],
		['Account', 'Account'],
	] as const) {
		fireEvent.click(screen.getByTestId(`Tabs.${tab}`));
		expect(screen.getByTestId(`Placeholder.${route}`)).toBeTruthy();
	}
});
