import { deviceFrame } from './browser/deviceFrame';
import type { Keyboard, KeyboardFrame, KeyboardMoment } from './contracts/Input';
import { createSignal } from './createSignal';
import { simulatedDevice } from './simulatedDevice';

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

// Browsers tell nothing of the keyboard, but it comes and goes with the focus of a text field.
document.addEventListener('focusin', ({ target }) => {
	if (takesText(target)) move(true);
});
document.addEventListener('focusout', () => {
	if (!isPressing) followFocus();
});

// The focus leaves when the mouse goes down. A phone's keyboard stays until the tap has done its work:
// what makes room for it must not move away beneath the finger.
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
	subscribe: (wanted, listener) =>
		moments.subscribe(({ moment, frame }) => {
			if (moment === wanted) listener(frame);
		}),
};
