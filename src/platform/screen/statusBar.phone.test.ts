import { NativeModules, Platform, processColor } from 'react-native';
import { statusBar } from './statusBar';

const { setColor, setTranslucent } = NativeModules.StatusBarManager;

/** The system's bar only changes at the end of the frame. */
const shown = async () => {
	await new Promise(setImmediate);
	return [setColor.mock.lastCall?.[0], setTranslucent.mock.lastCall?.[0]];
};

/** The status bar of an iPhone has no colour. */
const bar = (color: string, isTranslucent: boolean) =>
	Platform.OS === 'android' ? [processColor(color), isTranslucent] : [undefined, undefined];

test('screens begin beneath a transparent bar only, even after a return to the app', async () => {
	statusBar.set({ background: 'navy' });
	const removeTransparent = statusBar.push({ background: 'transparent' });
	expect(await shown()).toEqual(bar('transparent', true));
	statusBar.set({ background: 'navy' });
	expect(await shown()).toEqual(bar('transparent', true));
	removeTransparent();
	expect(await shown()).toEqual(bar('navy', false));
});
