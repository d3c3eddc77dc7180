/*
 * Pushes two looks over a base and removes the older one first, reading each result from the
 * device frame.
 */
import { deviceFrame } from '../browser/deviceFrame';
import { statusBar } from './statusBar';

test('pushed looks can be removed in any order', () => {
	const look = () => deviceFrame.getState().statusBar;
	statusBar.set({ content: 'light', background: 'navy' });
	const popFirst = statusBar.push({ background: 'white', content: 'dark' });
	const popSecond = statusBar.push({ background: 'red' });
	expect(look()).toEqual({ background: 'red', content: 'dark' });
	popFirst();
	// The red look has no content of its own, so the base's 'light' returns.
	expect(look()).toEqual({ background: 'red', content: 'light' });
	popSecond();
	expect(look()).toEqual({ background: 'navy', content: 'light' });
});
