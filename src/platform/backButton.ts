import type { BackButton } from './contracts/Input';
import { deviceEvents } from './deviceEvents';

let handlers: readonly { readonly handle: () => boolean }[] = [];

const press = (): boolean => closeModal() || handlers.toReversed().some(({ handle }) => handle());

deviceEvents.backPressed.subscribe(press);

/**
 * The browser's own back button means the same. It needs an entry that it can take away, so one always lies
 * above the page's own; it leaves the app only where Android's would.
 */
const ABOVE = 'above';
const coverPage = () => history.pushState(ABOVE, '');
const touches = ['click', 'keydown'] as const;
/** Browsers pass over entries that a page lays by itself, before anybody has touched it. */
function coverTouchedPage() {
	for (const touch of touches) removeEventListener(touch, coverTouchedPage, true);
	if (history.state !== ABOVE) coverPage();
}
for (const touch of touches) addEventListener(touch, coverTouchedPage, true);

let address = location.href;
addEventListener('popstate', () => {
	// The page's own entry can be changed only from there.
	history.replaceState(null, '', address);
	if (press()) coverPage();
	else history.back();
});

/** An open `Modal` is asked before all others. In browsers it listens to Escape and keeps that from the window. */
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
