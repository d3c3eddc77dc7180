/*
 * Checks that guests are spread over the rooms as the partner expects, and that the partner's
 * address survives being percent-encoded inside the tracker's link.
 */
import { generateHotelSearchUrl } from './partnerSites';

// Three adults are too few for two in each of two rooms, so the first room gets one and the last
// room the other two.
test.each([
	[1, 2, 2, ['2+2']],
	[2, 2, 0, ['1+0', '1+0']],
	[2, 3, 1, ['1+1', '2+0']],
	[2, 4, 3, ['2+1', '2+2']],
	[3, 5, 0, ['1+0', '1+0', '3+0']],
	[3, 1, 1, ['1+1']],
])('%i rooms for %i adults and %i children', (rooms, adults, children, spread) => {
	const link = generateHotelSearchUrl(
		'Köln, Süd',
		'2030-05-02',
		'2030-05-09',
		rooms,
		adults,
		children,
	);
	const [, search = ''] = link.split('/destination:');
	const asked = decodeURIComponent(search);
	expect(asked).toContain(
		'/2030-05-02/2030-05-09?SearchType=Destination&CityName=k%c3%b6ln%2c%20s%c3%bcd',
	);
	const { searchParams } = new URL(asked, 'https://partner.example');
	expect(searchParams.get('NumRoom')).toBe(String(spread.length));
	const rest = spread.map(
		(_, index) =>
			`${searchParams.get(`NumAdult${index + 1}`)}+${searchParams.get(`NumChild${index + 1}`)}`,
	);
	expect(rest).toEqual(spread);
	expect(asked.match(/age=2/g)?.length ?? 0).toBe(children);
});
