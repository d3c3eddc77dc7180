import type { BackButton } from './contracts/BackButton';
import { deviceEvents } from './deviceEvents';

let handlers: readonly { readonly handle: () => boolean }[] = [];

deviceEvents.backPressed.subscribe(() => {
	handlers.toReversed().some(({ handle }) => handle());
});

export const backButton: BackButton = {
	subscribe(handle) {
		const entry = { handle };
		handlers = [...handlers, entry];
		return () => {
			handlers = handlers.filter((other) => other !== entry);
		};
	},
};
