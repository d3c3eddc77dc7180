/*
 * Checks that the script of the map page and the backend's scoring agree for each place, and how
 * messages from the page are read. The script runs against a stub that applies zooming and panning
 * at once to a plain object and collects what the page posts. The tests drive it through its own
 * functions, then compare view, messages and score.
 */
import { encodeAnswers, type GuesserAnswer } from '@/game/model/gameRules';
import { mapScript, readMapMessage } from '@/game/model/pages';
import { scoreOf } from './operations';
import { highestZoomAt, places } from './places';

/** Runs the page's script with a map that only records its calls. */
function openMap(place: { lat: number; lng: number }) {
	// Changed in place by the stub, so a test that holds it sees the current view.
	const view = { lat: 10, lng: 0, zoom: 2 };
	const posted: ReturnType<typeof readMapMessage>[] = [];
	const maps = {
		Map: class {
			setZoom = (zoom: number) => Object.assign(view, { zoom });
			panTo = (center: object) => Object.assign(view, center);
		},
		MaxZoomService: class {
			getMaxZoomAtLatLng(_: object, answer: (reply: object) => void) {
				answer({ zoom: highestZoomAt(place.lat) });
			}
		},
		event: { addListenerOnce: (_: object, _name: string, listener: () => void) => listener() },
	};
	const postMessage = (text: string) => posted.push(readMapMessage(text));
	// The script expects browser globals, so these become parameters, and the added return hands
	// out its two functions.
	const page = new Function(
		'google',
		'window',
		`${mapScript(place)}; return { initMap, tapDirection };`,
	);
	const { initMap, tapDirection } = page({ maps }, { ReactNativeWebView: { postMessage } });
	return { view, posted, initMap, tapDirection };
}

const isAnswer = (message: ReturnType<typeof readMapMessage>): message is GuesserAnswer =>
	typeof message === 'object';

test.each(places)('in $name the map and the backend agree on what is right', (place) => {
	const { view, posted, initMap, tapDirection } = openMap(place);
	initMap();
	// The permitted distance halves with each zoom level: 180 degrees at zoom 2, about 0.18 at
	// zoom 12.
	for (let level = 0; level < 12; level++) {
		tapDirection('timeout');
		// However far the map has zoomed in, the place stays in view.
		expect(Math.abs(place.lng - view.lng)).toBeLessThanOrEqual(720 / 2 ** view.zoom);
	}
	const timeouts = posted.filter(isAnswer);
	// One more than the twelve taps, as the page also reports that it has loaded.
	expect(posted).toHaveLength(13);
	expect(scoreOf({ place }, encodeAnswers(timeouts))).toBe(1);

	const right = timeouts.map((answer) => ({ ...answer, isCorrect: true }));
	// 4096 is 2 to the power of 12, a doubling for each right answer.
	expect(scoreOf({ place }, encodeAnswers(right))).toBe(4096);
	expect(view.zoom).toBe(highestZoomAt(place.lat) > 17 ? 14 : 12);
});

test('a tap before the map is there has no answer', () => {
	const { posted, tapDirection } = openMap({ lat: 1, lng: 1 });
	tapDirection('left');
	expect(posted).toEqual([]);
});

// The second message contradicts itself: it claims to be correct although the two directions
// differ.
test.each([
	['{"isLoaded": true}', 'loaded'],
	['{"direction": "up", "isCorrect": true, "correctAnswer": "left"}', undefined],
	['null', undefined],
	['<p>', undefined],
])('the page says %s', (text, message) => {
	expect(readMapMessage(text)).toBe(message);
});
