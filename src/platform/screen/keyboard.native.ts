/*
 * Translates the app's names for keyboard moments into React Native's events, and the coordinates
 * of those events into the app's own frame.
 */
import { Keyboard as SystemKeyboard } from 'react-native';
import type { Keyboard } from '../contracts/Input';

const eventNames = {
	willShow: 'keyboardWillShow',
	didShow: 'keyboardDidShow',
	willHide: 'keyboardWillHide',
	didHide: 'keyboardDidHide',
	willChangeFrame: 'keyboardWillChangeFrame',
} as const;

export const keyboard: Keyboard = {
	isVisible: () => SystemKeyboard.isVisible(),
	dismiss: () => SystemKeyboard.dismiss(),
	dismissMode: 'on-drag',
	subscribe(moment, listener) {
		// The end coordinates tell where the keyboard will rest, and `screenY` is its upper edge.
		const subscription = SystemKeyboard.addListener(
			eventNames[moment],
			({ endCoordinates: { screenY, width, height } }) => listener({ top: screenY, width, height }),
		);
		return () => subscription.remove();
	},
};
