/*
 * Runs the search screen in a simulated device and checks what its form keeps and what it shows.
 * The tests change the clock, the app state, remote values or local storage, then look at the
 * rendered text or at a newly built starting form. Changes that make mounted components render
 * again are wrapped in `act`, so that the expectations see the updated screen.
 */
import { renderScreen } from '@test/renderScreen';
import { act, fireEvent, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { useStore } from 'zustand';
import { Config } from '@/core/config/Config';
import { SuggestionsViewType } from '@/core/constants/SuggestionsViewType';
import { FareClassName } from '@/core/passengers/FareClass';
import { Passengers } from '@/core/passengers/Passengers';
import { RecentSuggestionsCache } from '@/core/searches/RecentSuggestionsCache';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { simulatedDevice } from '@/platform/browser/simulatedDevice';
import { startingForm } from '../model/form/startingForm';
import { Search, useSearchForms } from './Search';

/**
 * Stands in for the search screen and prints the dates of the form's store, so the first test can
 * read them without the real form.
 */
function Dates() {
	const { departureDate, returnDate } = useStore(useSearchForms().store).flight;
	return <Text>{`${departureDate} ${returnDate}`}</Text>;
}

test('replaces past dates when the app returns to the foreground', () => {
	// The expected dates follow from this day: the departure lies 14 days ahead and the return two
	// days later, so March 1 gives March 15 and 17.
	jest.useFakeTimers({ now: new Date('2026-03-01T12:00:00-05:00') });
	renderScreen({ Search: Dates });
	expect(screen.getByText('2026-03-15 2026-03-17')).toBeTruthy();

	// One day past the departure chosen above. The same rule now gives March 30 and April 1. The
	// offset differs from the first one because New York changes to summer time between these
	// dates.
	jest.setSystemTime(new Date('2026-03-16T12:00:00-04:00'));
	// The app has to leave the foreground first, since the new dates are expected on its return.
	act(() => simulatedDevice.set({ appState: 'background' }));
	act(() => simulatedDevice.set({ appState: 'active' }));
	expect(screen.getByText('2026-03-30 2026-04-01')).toBeTruthy();
});

test('the open form follows remote switches and local overrides', async () => {
	renderScreen({ Search });
	const { search } = LocalizedStrings;
	// Two answers in one array: whether the fare class is shown, and whether the cars tab is.
	// `queryByText` gives null for a missing text, where `getByText` would throw.
	const isShown = () =>
		[FareClassName('economy'), search.typeCards].map((text) => screen.queryByText(text) !== null);
	expect(isShown()).toEqual([true, true]);

	act(() => LocalDataStorage.setFareClassSelectionEnabled(false));
	expect(isShown()).toEqual([false, true]);

	// Setting the simulated values doesn't reach the app by itself; the refresh on the next line
	// fetches them.
	simulatedDevice.set({ remoteValues: { isCarsSearchEnabled: false } });
	await act(Config.refreshRemoteValues);
	expect(isShown()).toEqual([false, false]);

	// The overrides have to win over both earlier changes: the remote value that hid the cars and
	// the stored setting that hid the fare class.
	act(() =>
		LocalDataStorage.setConfigOverrides({
			isCarsSearchEnabled: true,
			isFareClassSelectionEnabled: true,
		}),
	);
	expect(isShown()).toEqual([true, true]);
});

test('a family finds its travellers again after a search', () => {
	const family = new Passengers(2, 1, 1);
	renderScreen({
		Search: { screen: Search, initialParams: { src: 'JFK', flightsPassengers: family } },
		// An empty screen is enough for this route, as the test looks at the remembered travellers
		// and not at results.
		WildcardFlights: () => null,
	});
	fireEvent.click(screen.getByText(LocalizedStrings.search.button.searchFlights));
	// The form is built anew here, so the family must come from what the search stored and not
	// from the state of the mounted screen.
	expect(startingForm().flight.passengers).toEqual(family);
});

test('the time and country of a car stay while the user looks at flights', () => {
	renderScreen({
		Search: { screen: Search, initialParams: { viewType: SuggestionsViewType.CARS } },
	});
	const { carsPickupTime, typeCards, typeFlights } = LocalizedStrings.search;
	// Looks the fields up again on each call, because switching tabs may replace the elements and
	// an old reference would then show outdated values.
	const choices = () => [
		screen.getByLabelText<HTMLSelectElement>(carsPickupTime),
		screen.getByLabelText<HTMLSelectElement>(/^Driver's license/),
	];
	// The time options are milliseconds since midnight: half past nine is 9.5 × 3,600,000 =
	// 34,200,000, written as text because a select's value is a string.
	const chosen = [String(9.5 * 3_600_000), 'FR'];
	for (const [index, value] of chosen.entries()) {
		// The fallback satisfies the type of an indexed access, which may be undefined; with two
		// fields and two values it isn't reached.
		fireEvent.change(choices()[index] ?? document, { target: { value } });
	}
	fireEvent.click(screen.getByText(typeFlights));
	fireEvent.click(screen.getByText(typeCards));
	expect(choices().map(({ value }) => value)).toEqual(chosen);
});

test('the recent car searches go with the form that repeats them', async () => {
	// The dates lie far ahead, so the search is not in the past when the test runs. Pick-up and
	// drop-off share a name, which makes the row's title a single "Miami".
	RecentSuggestionsCache.add({
		initialPickupCityName: 'Miami',
		initialPickupCitySlug: 'miami',
		initialPickupDate: '2100-03-10',
		initialPickupTime: '1000',
		initialDropoffCityName: 'Miami',
		initialDropoffCitySlug: 'miami',
		initialDropoffDate: '2100-03-12',
		initialDropoffTime: '1000',
	});
	renderScreen({
		Search: { screen: Search, initialParams: { viewType: SuggestionsViewType.CARS } },
	});
	// The rows are read from the cache asynchronously, so the test waits for the first one. This
	// also proves that the row was there before the switch removes it.
	await screen.findByText('Miami');

	act(() => LocalDataStorage.setConfigOverrides({ isShowCarRentalAutocompleteEnabled: false }));
	expect(screen.queryByText('Miami')).toBeNull();
});
