/*
 * Sends mouse events with chosen times through the real listeners and records which clicks arrive
 * at the page.
 */
import { navigationRef } from '@/navigation/navigation';
import { dropSecondTaps } from './dropSecondTaps';

/** Taps one place at these times. Returns the times at which the tap reached the page. */
function tapAt(times: number[]) {
	const reached: number[] = [];
	const stop = dropSecondTaps();
	const listen = ({ timeStamp }: Event) => {
		reached.push(timeStamp);
		// The first tap that arrives opens another screen, which is the condition for dropping the
		// next ones.
		jest.mocked(navigationRef.getCurrentRoute).mockReturnValue({ key: 'Trips', name: 'Favorites' });
	};
	document.body.addEventListener('click', listen);
	for (const time of times) {
		for (const type of ['mousedown', 'click']) {
			const event = new MouseEvent(type, { bubbles: true, cancelable: true });
			// The browser sets `timeStamp` itself and it is read-only, so the event gets a
			// property of its own.
			Object.defineProperty(event, 'timeStamp', { value: time });
			document.body.dispatchEvent(event);
		}
	}
	document.body.removeEventListener('click', listen);
	stop();
	return reached;
}

test('of quick taps in a row, only the first counts if it opens a screen', () => {
	jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
	jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue({ key: 'Search', name: 'Search' });
	// Each dropped tap restarts the 400 ms: 1500 is 300 after 1200, 1800 is 300 after 1500, but
	// 2300 is 500 after 1800.
	expect(tapAt([1000, 1200, 1500, 1800, 2300])).toEqual([1000, 2300]);
});
