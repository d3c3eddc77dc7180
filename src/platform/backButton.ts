import type { BackButton } from './contracts/Input';
import { deviceEvents } from './deviceEvents';

let handlers: readonly { readonly handle: () => boolean }[] = [];

const press = (): boolean => closeModal() || handlers.toReversed().some(({ handle }) => handle());

deviceEvents.backPressed.subscribe(press);

/**
 * Makes the browser's back button work like Android's. The button always removes a history entry,
 * so one is kept above the page's own, and the app is only left when no handler takes the press.
 */
const ABOVE = 'above';
const coverPage = () => history.pushState(ABOVE, '');
const touches = ['click', 'keydown'] as const;
/** Browsers skip history entries that a page adds before the first tap or key. */
function coverTouchedPage() {
	for (const touch of touches) removeEventListener(touch, coverTouchedPage, true);
	if (history.state !== ABOVE) coverPage();
}
function coverAtNextTouch() {
	for (const touch of touches) addEventListener(touch, coverTouchedPage, true);
}
coverAtNextTouch();

let address = location.href;
addEventListener('popstate', () => {
	// The page's own entry can only be changed while it is the current one.
	history.replaceState(null, '', address);
	if (press()) {
		coverPage();
		return;
	}
	// The page stays when its tab has nothing before it.
	coverAtNextTouch();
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
