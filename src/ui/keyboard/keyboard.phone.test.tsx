/*
 * Checks how far a form and a sheet give way to a keyboard, with the same cases for both
 * platforms. A helper renders the content, reports a layout, emits the keyboard events and returns
 * the resulting style of the outermost view. The order matters: the padding is worked out from the
 * layout, so that has to be known before the keyboard appears.
 */
import { act, type ReactNode } from 'react';
import { DeviceEventEmitter, Dimensions, Platform, StyleSheet, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { create } from 'react-test-renderer';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { Sheet } from '../popups/Sheet';
import { AdjustedKeyboardAvoidingView } from './AdjustedKeyboardAvoidingView';

const isIOS = Platform.OS === 'ios';
const window = { width: 411.42857, height: 800, scale: 2.625, fontScale: 1 };
const systemBar = 24;

beforeEach(() => {
	// Level 35 is Android 15, where the system no longer resizes the window for the keyboard.
	jest.spyOn(DeviceProfile, 'getApiLevel').mockReturnValue(35);
	Dimensions.set({ window, screen: window });
});

/**
 * Renders content `top` below the top of the window, then shows a keyboard of this width over the
 * lower 300 points.
 */
async function drawBeneathKeyboard(content: ReactNode, top: number, width: number) {
	const insets = { top: 0, bottom: systemBar, left: 0, right: 0 };
	const drawn = await act(() =>
		create(<SafeAreaInsetsContext value={insets}>{content}</SafeAreaInsetsContext>),
	);
	const [view] = drawn.root.findAllByType(View);
	// The view always ends at the bottom of the window. With a `top` of 89 it is 711 high and the
	// keyboard starts at 500 - 89 = 411 inside it, which leaves 300 covered.
	const layout = { x: 0, y: 0, width: window.width, height: window.height - top };
	// The test renderer does no layout, so the view has to be told its size by hand.
	await act(() => view?.props.onLayout?.({ nativeEvent: { layout }, persist() {} }));
	await act(async () => {
		// Android only reports a keyboard once it is shown; iOS announces it beforehand.
		for (const event of isIOS
			? ['keyboardWillChangeFrame', 'keyboardWillShow']
			: ['keyboardDidShow']) {
			DeviceEventEmitter.emit(event, {
				// Android doesn't count the system bar below the keyboard.
				endCoordinates: { screenX: 0, screenY: 500, width, height: isIOS ? 300 : 300 - systemBar },
			});
		}
	});
	return StyleSheet.flatten(view?.props.style);
}

// Android rounds the width of a keyboard that fills the window.
const keyboards = [
	{ width: 411.42856, covered: 300 },
	{ width: 300, covered: 0 },
];

// 411.42856 is within 1 point of the window's width, so that keyboard counts as docked. The one of
// 300 floats, and no padding is expected.
test.each(keyboards)(
	'of a form, a keyboard $width wide covers $covered',
	async ({ width, covered }) => {
		const { height, statusBarHeight } = DeviceProfile.navigationBar;
		const header = isIOS ? 65 : height;
		const form = <AdjustedKeyboardAvoidingView />;
		const style = await drawBeneathKeyboard(form, header + statusBarHeight, width);
		expect(style.paddingBottom).toBe(covered);
	},
);

test.each(keyboards)(
	'of a sheet, a keyboard $width wide covers $covered',
	async ({ width, covered }) => {
		const style = await drawBeneathKeyboard(<Sheet>{null}</Sheet>, 0, width);
		// On iOS the padding grows and the maximum height stays; on Android the maximum height
		// shrinks, to 756 - 300 = 456, and the padding stays.
		expect(style).toMatchObject(
			isIOS
				? { maxHeight: 756, paddingBottom: covered || systemBar }
				: { maxHeight: 756 - covered, paddingBottom: systemBar },
		);
	},
);
