/*
 * Checks in the browser's frame how status bars stack up as screens gain and lose focus, starting
 * from a navy bar beneath them.
 */
import { deviceFrame } from '@/platform/browser/deviceFrame';
import { statusBar } from '@/platform/screen/statusBar';
import { statusBarListeners } from './innerModalStatusBar';

const open = (name: string) => statusBarListeners({ route: { name, key: `${name}-1` } });
const bar = () => deviceFrame.getState().statusBar.background;

test('a small screen whitens the status bar while it is on top, unless it has its own', () => {
	statusBar.set({ background: 'navy' });
	const feedback = open('Feedback');
	feedback.focus?.();
	expect(bar()).toBe('navy');

	// The second screen gains focus before the first loses it, so removing the first bar must
	// leave the second in place.
	const [signIn, activation] = [open('Auth'), open('ActivateAccount')];
	signIn.focus?.();
	expect(bar()).toBe('#FFFFFF');
	activation.focus?.();
	signIn.blur?.();
	expect(bar()).toBe('#FFFFFF');
	activation.blur?.();
	activation.beforeRemove?.();
	expect(bar()).toBe('navy');
});
