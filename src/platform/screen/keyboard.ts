import { deviceFrame } from '../browser/deviceFrame';
import { simulatedDevice } from '../browser/simulatedDevice';
import type { Keyboard, KeyboardFrame, KeyboardMoment } from '../contracts/Input';
import { createSignal } from '../createSignal';

const moments = createSignal<{ moment: KeyboardMoment; frame: KeyboardFrame }>();
let isVisible = false;

const takesText = (target: EventTarget | null) =>
	target instanceof HTMLTextAreaElement ||
	(target instanceof HTMLInputElement &&
		!['checkbox', 'radio', 'range', 'button', 'submit'].includes(target.type));

const move = (willShow: boolean) => {
	if (willShow === isVisible) return;
	const height = willShow ? simulatedDevice.get('keyboardHeight') : 0;
	deviceFrame.setState({ keyboardHeight: height });
	const frame = { top: innerHeight - height, width: innerWidth, height };
	if (simulatedDevice.get('platform') === 'ios') {
		moments.emit({ moment: 'willChangeFrame', frame });
		moments.emit({ moment: willShow ? 'willShow' : 'willHide', frame });
	}
	isVisible = willShow;
	moments.emit({ moment: willShow ? 'didShow' : 'didHide', frame });
};

// Browsers have no keyboard events, but the keyboard is open while a text field has the focus.
document.addEventListener('focusin', ({ target }) => {
	if (takesText(target)) move(true);
});
document.addEventListener('focusout', () => {
	if (!isPressing) followFocus();
});

// A click removes the focus when the mouse button goes down. Wait for its release, as phones do, so
// that the layout doesn't move during the tap.
let isPressing = false;
const followFocus = () => setTimeout(() => move(takesText(document.activeElement)));
document.addEventListener('mousedown', () => {
	isPressing = true;
});
document.addEventListener('mouseup', () => {
	isPressing = false;
	followFocus();
});

export const keyboard: Keyboard = {
	isVisible: () => isVisible,
	dismiss() {
		if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
	},
	dismissMode: 'none',
	subscribe: (wanted, listener) =>
		moments.subscribe(({ moment, frame }) => {
			if (moment === wanted) listener(frame);
		}),
};
