/**
 * A screen that closes takes the keyboard's place with it, and browsers begin again at the top then.
 * The next Tab goes on from where the keyboard was before, as in an app on a phone.
 */

/** Where the keyboard has been, the latest last. */
let visited: readonly HTMLElement[] = [];

const isThere = (element: HTMLElement) => element.isConnected;

document.addEventListener('focusin', ({ target }) => {
	if (target instanceof HTMLElement) {
		visited = [...visited.filter((one) => one !== target && isThere(one)), target];
	}
});

document.addEventListener('keydown', ({ key }) => {
	const isLost = document.activeElement === document.body && !visited.at(-1)?.isConnected;
	if (key === 'Tab' && isLost) visited.findLast(isThere)?.focus();
});
