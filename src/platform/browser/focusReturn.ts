/**
 * When a screen closes, browsers lose the focus and start at the top of the page. The next Tab
 * returns to the control that had the focus before, as on a phone.
 */

/** Elements that had the focus, the latest last. */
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
