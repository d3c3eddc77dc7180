/*
 * Checks the grouping of tracked searches by route, with and without limits, on alerts for three
 * destinations from one airport.
 */
import type { FlightSearchAlert } from '@/core/user/FlightSearchAlert';
import { groupAlerts } from './trackedSearches';

const alert = (id: number, dst: string, depart_date: string, more = {}): FlightSearchAlert => ({
	id,
	src: 'JFK',
	dst,
	src_city: 'New York',
	dst_city: dst,
	depart_date,
	return_date: null,
	enabled: true,
	filters: null,
	price: 100,
	price_diff: 0,
	...more,
});

const alerts = [
	alert(1, 'CDG', '2030-05-01'),
	alert(2, 'LAX', '2030-05-02', { dst_city: null }),
	alert(3, 'LHR', '2030-05-03', { image: 'https://own.example/lhr.jpg' }),
	alert(4, 'CDG', '2030-05-04'),
	alert(5, 'LHR', '2030-05-05', { image: undefined }),
	alert(6, 'LHR', '2030-05-06'),
	alert(7, 'LAX', '2030-05-07'),
];

test('alerts are grouped by route, without past dates', () => {
	const groups = groupAlerts(alerts, '2030-05-02', { maxItems: 2, maxGroupedRows: 2 });
	// The first LAX alert lacks a city name, which drops the whole route before `maxItems` is
	// applied, so CDG still fits. LHR loses alert 6 to the row limit.
	expect(groups.map(({ to, data }) => [to, ...data.map(({ id }) => id)])).toEqual([
		['LHR', 3, 5],
		['CDG', 4],
	]);
	expect(groups.map(({ url }) => url)).toEqual([
		'https://own.example/lhr.jpg',
		expect.stringMatching(/cities_640\/cdg\.jpg$/),
	]);
	// One day earlier alert 1 still counts, which puts CDG first.
	expect(groupAlerts(alerts, '2030-05-01', {}).map(({ data }) => data.length)).toEqual([2, 3]);
});
