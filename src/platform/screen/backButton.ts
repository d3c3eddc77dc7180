import { deviceEvents } from '../browser/deviceEvents';
import type { BackButton } from '../contracts/Input';

let handlers: readonly { readonly handle: () => boolean }[] = [];

const press = (): boolean => closeModal() || handlers.toReversed().some(({ handle }) => handle());

deviceEvents.backPressed.subscribe(press);

/**
 * Makes the browser's back button work like Android's. The button always goes back by one history
 * entry, so there is one above the page's own, to which each handled press returns. The app is only
 * left when no handler takes the press.
 */
let height: number = history.state ?? 0;
let knownLength = height > 0 ? history.length : 0;

/**
 * Runs at each tap and key, since browsers skip history entries that a page adds by itself. Pages in
 * frames add some too, where the button does nothing once the frame has gone: then it adds another.
 */
function coverPage() {
	if (history.length === knownLength) return;
	height += 1;
	history.pushState(height, '');
	knownLength = history.length;
}
for (const touch of ['click', 'keydown']) addEventListener(touch, coverPage, true);

let address = location.href;
addEventListener('popstate', ({ state }) => {
	// An entry can only be changed while it is the current one.
	history.replaceState(state, '', address);
	const hasReturned = state > height;
	height = state ?? 0;
	if (hasReturned) return;
	if (press()) {
		history.forward();
		return;
	}
	// The page stays when its tab has nothing before it.
	knownLength = 0;
	history.back();
});

/**
 * Lets an open `Modal` handle the press first. On the web it closes by Escape and stops that event
 * before it reaches the window.
 */
function closeModal(): boolean {
	let isClosed = true;
	const pass = () => {
		isClosed = false;
	};
	addEventListener('keyup', pass, { once: true });
	document.dispatchEvent(new KeyboardEvent('keyup', { bubbles: true, key: 'Escape' }));
	removeEventListener('keyup', pass);
	return isClosed;
}

export const backButton: BackButton = {
	subscribe(handle) {
		const entry = { handle };
		handlers = [...handlers, entry];
		return () => {
			handlers = handlers.filter((other) => other !== entry);
		};
	},
	leaveAddress() {
		address = `/${location.search}`;
		history.replaceState(history.state, '', address);
	},
};
