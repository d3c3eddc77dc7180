/*
 * Lays the pushed looks over a base in the order they came, and shows the result in the device
 * frame. A later look wins for each key it has.
 */
import { deviceFrame } from '../browser/deviceFrame';
import type { StatusBar, StatusBarLook } from '../contracts/Screen';
import { journal } from '../journal';

let base: StatusBarLook = {};
let pushed: readonly StatusBarLook[] = [];

const show = () => deviceFrame.setState({ statusBar: Object.assign({}, base, ...pushed) });

export const statusBar: StatusBar = {
	set(look) {
		journal.write('statusBar', 'set', look);
		base = { ...base, ...look };
		show();
	},
	push(look) {
		journal.write('statusBar', 'push', look);
		// The copy makes each push distinct, even when one object is pushed twice.
		const entry = { ...look };
		pushed = [...pushed, entry];
		show();
		return () => {
			pushed = pushed.filter((other) => other !== entry);
			show();
		};
	},
};
