/*
 * Keeps the look of a drawn status bar: a base that set() changes, with pushed looks laid over it.
 * Each change sends subscribers the merged look.
 */
import type { StatusBar, StatusBarLook } from './contracts/StatusBar';
import { createSignal } from './createSignal';
import { journal } from './journal';

let base: StatusBarLook = {};
let pushed: readonly StatusBarLook[] = [];
const changed = createSignal<StatusBarLook>();

/** What the device panel paints above the phone's window. */
export const drawnStatusBar = {
	// Later looks win: light content pushed over a dark base shows until its entry is removed.
	get: (): StatusBarLook => Object.assign({}, base, ...pushed),
	subscribe: changed.subscribe,
};

const show = () => changed.emit(drawnStatusBar.get());

export const statusBar: StatusBar = {
	set(look) {
		journal.write('statusBar', 'set', look);
		base = { ...base, ...look };
		show();
	},
	push(look) {
		journal.write('statusBar', 'push', look);
		// The copy is unique, so removing one of two equal looks leaves the other.
		const entry = { ...look };
		pushed = [...pushed, entry];
		show();
		return () => {
			pushed = pushed.filter((other) => other !== entry);
			show();
		};
	},
};
