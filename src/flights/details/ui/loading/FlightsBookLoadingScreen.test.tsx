/*
 * Checks which promotion the loading screen picks by date and switch, and that a random hotel
 * survives rerenders. The clock, the switches and Math.random are replaced, so the results are
 * fixed.
 */
import { render } from '@testing-library/react';
import { Config } from '@/core/config/Config';
import { FlightsBookLoadingScreen } from './FlightsBookLoadingScreen';

/**
 * Other switches are on, except dark mode.
 */
const setGuarantee = (isOn: boolean) =>
	jest
		.spyOn(Config, 'getBooleanValue')
		.mockImplementation((name) =>
			name === 'isGuaranteeBannerEnabled' ? isOn : name !== 'isDarkModeEnabled',
		);

// The first row has the guarantee on as well, so it shows that the date wins.
test.each([
	['2025-12-02', true, 'Use this promo code at checkout'],
	['2025-06-01', true, 'Automatic protection on all flights you book with us.'],
	['2025-06-01', false, 'Inter-continental Paris Le Grand'],
])('on %s, with the guarantee %s, it shows "%s"', (day, hasGuarantee, text) => {
	jest.useFakeTimers({ now: new Date(`${day}T12:00:00`) });
	setGuarantee(hasGuarantee);
	const { getByText, container } = render(
		<FlightsBookLoadingScreen hotelIndex={7} showBookOtherFlightReminder="returning" />,
	);
	getByText(text);
	expect(container.textContent).toMatch(/^Remember to book your returning flight/);
});

test('the randomly chosen hotel stays', () => {
	jest.useFakeTimers({ now: new Date('2025-06-01T12:00:00') });
	setGuarantee(false);
	// A second draw would return 0 and show another hotel, so the rerender proves that the first
	// is kept.
	jest.spyOn(Math, 'random').mockReturnValueOnce(0.99).mockReturnValue(0);
	const { getByText, rerender } = render(<FlightsBookLoadingScreen />);
	rerender(<FlightsBookLoadingScreen subtitle=" " />);
	getByText('Copacabana Palace Hotel');
	rerender(<FlightsBookLoadingScreen hotelIndex={0} />);
	getByText('The Palazzo Resort Hotel Casino');
});
