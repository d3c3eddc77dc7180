import { TextInput } from 'react-native';

/**
 * When the control with the focus disappears, browsers start at the top of the page. The next Tab
 * returns to the control that had the focus before, as on a phone.
 */

/**
 * Elements that had the focus, the latest last. Weak references, because a field of a closed screen
 * may contain a card number.
 */
let visited: readonly WeakRef<HTMLElement>[] = [];

/** Elements around which the browser drew its frame when they last got the focus. */
const framed = new WeakSet<HTMLElement>();

export const hadFrame = (element: HTMLElement) => framed.has(element);

const isThere = (element?: WeakRef<HTMLElement>) => element?.deref()?.isConnected === true;

/** The last control with the focus that is still there, perhaps on a covered screen. */
export const lastVisited = () => visited.findLast(isThere)?.deref();

document.addEventListener('focusin', ({ target }) => {
	if (target instanceof HTMLElement) {
		const others = visited.filter((one) => one.deref() !== target && isThere(one));
		visited = [...others, new WeakRef(target)];
		if (target.matches(':focus-visible')) framed.add(target);
		else framed.delete(target);
	}
});

document.addEventListener('keydown', ({ key }) => {
	const isLost = document.activeElement === document.body && !isThere(visited.at(-1));
	if (key === 'Tab' && isLost) lastVisited()?.focus();
});

// React ignores events while it removes a field, and would keep the field until the next one gets the
// focus. So it is told afterwards that the focus has gone.
document.addEventListener('focusout', ({ target }) => {
	setTimeout(() => {
		const isRemoved = target instanceof Node && !target.isConnected;
		if (!isRemoved || document.activeElement !== document.body) return;
		TextInput.State.currentlyFocusedField();
		document.querySelector('#root')?.dispatchEvent(new FocusEvent('focusout', { bubbles: true }));
	});
});
