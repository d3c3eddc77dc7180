/*
 * Checks how a new place is merged into a car search and how a search becomes a shareable URL.
 * `withPlace` returns just the changed fields, so the expected values are partial searches.
 */
import { carSearchURL, withPlace } from './carSearch';

const search = {
	initialPickupCityName: 'New York',
	initialPickupCitySlug: 'nyc',
	initialPickupDate: '2030-03-14',
	initialPickupTime: '10:30',
	initialDropoffCityName: 'New York',
	initialDropoffCitySlug: 'nyc',
	initialDropoffDate: '2030-03-16',
	initialDropoffTime: '09:30',
};
const boston = { title: 'Boston', subtitle: 'MA', _slug: 'bos' };
/**
 * A one-way rental. Its drop-off differs in name and slug, so `isReturned` is false for it.
 */
const away = { ...search, initialDropoffCityName: 'Albany', initialDropoffCitySlug: 'alb' };

test('the drop-off follows a new pick-up place while both are the same', () => {
	const pickup = { initialPickupCityName: 'Boston', initialPickupCitySlug: 'bos' };
	const dropoff = { initialDropoffCityName: 'Boston', initialDropoffCitySlug: 'bos' };
	expect(withPlace(search, 'pickup', boston)).toEqual({ ...pickup, ...dropoff });
	expect(withPlace(away, 'pickup', boston)).toEqual(pickup);
	expect(withPlace(search, 'dropoff', boston)).toEqual(dropoff);
	// With an empty title, the place is named by its subtitle.
	expect(withPlace(away, 'pickup', { ...boston, title: '' }).initialPickupCityName).toBe('MA');
});

test.each([
	[search, 'new-york/nyc/2030-03-14/1030/new-york/nyc/2030-03-16/0930'],
	[
		{ ...away, initialPickupCityName: 'São Paulo', initialDropoffCityName: 'Київ' },
		'sao-paulo/nyc/2030-03-14/1030/alb/alb/2030-03-16/0930',
	],
])('a shared URL has place names in plain letters', (shared, path) => {
	// The host is left open. 'Київ' has no Latin letters, so its slug 'alb' appears twice.
	expect(carSearchURL(shared)).toMatch(new RegExp(`^https?://[^/]+/cars/${path}$`));
});
