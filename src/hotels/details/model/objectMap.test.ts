/*
 * Checks the region a map opens with, how moving it affects markers, and when neighbours are
 * grouped.
 */
import { groupObjects } from './groupObjects';
import { type MapObject, moveView, openingRegion, openView, resizeView } from './objectMap';

const at = (lat: number, lng: number): MapObject => ({ location: { lat, lng } });
/**
 * Houses stand a thousandth of a degree apart on one latitude, close enough to merge at low zoom.
 */
const street = (count: number) => Array.from({ length: count }, (_, house) => at(40, house / 1000));

// Several places span their extremes: 12 - 10 = 2 and 25 - 20 = 5 degrees. Zoom 12 divides 360
// degrees by 2 to the power of 12, which is 4096.
test.each([
	['one house from close by', { objects: [at(40, -75)], isSingleObjectMode: true }, 0.0043, 0.0034],
	['three places', { objects: [at(10, 20), at(12, 25), at(11, 22)] }, 2, 5],
	[
		'a place of its own',
		{ objects: [], center: { latitude: 1, longitude: 2 }, defaultZoom: 12 },
		360 / 4096,
		360 / 4096,
	],
])('a map of %s', (_, start, latitudeDelta, longitudeDelta) => {
	expect(openingRegion(start)).toMatchObject({ latitudeDelta, longitudeDelta });
});

test('moving the map changes the zoom level but keeps the box of the markers', () => {
	const opened = resizeView({ width: 400, height: 400 })(openView({ objects: street(2) }));
	// A width of 50 degrees is past the limit of 40, from which the zoom is 0.
	const region = { latitude: 50, longitude: 8, latitudeDelta: 50, longitudeDelta: 50 };
	const moved = moveView(region)(opened);
	expect(moved).toMatchObject({ region, box: opened.box, zoom: 0 });
});

// Ten neighbours are needed for a group, and none forms at zoom 6.
test.each([
	[9, 5, 9, []],
	[12, 5, 0, [12]],
	[12, 6, 12, []],
])('%i neighbours at zoom %i: %i alone, groups of %j', (count, zoom, alone, groups) => {
	const found = groupObjects(street(count), [-10, 30, 10, 50], zoom);
	expect(found.alone).toHaveLength(alone);
	expect(found.groups.map(({ members }) => members.length)).toEqual(groups);
});
