import type { BackButton } from './contracts/BackButton';
import { deviceEvents } from './deviceEvents';

let handlers: readonly { readonly handle: () => boolean }[] = [];

deviceEvents.backPressed.subscribe(() => {
	if (!closeModal()) handlers.toReversed().some(({ handle }) => handle());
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
};
