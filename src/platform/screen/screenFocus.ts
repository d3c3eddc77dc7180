import { hadFrame, lastVisited } from '../browser/focusReturn';

const isCovered = (element: Element) => element.closest('[aria-hidden="true"], [inert]') !== null;

/** What has opened a screen may still have the focus, below it. */
function isFocusLost(): boolean {
	const { activeElement } = document;
	return !activeElement || activeElement === document.body || isCovered(activeElement);
}

/** Returns whether it was possible. */
function focus(element: HTMLElement): boolean {
	// After typing, browsers would frame a control that was tapped, too.
	element.focus({ focusVisible: hadFrame(element), preventScroll: true });
	return document.activeElement === element;
}

function focusOpener(): boolean {
	const opener = lastVisited();
	// A text field would open the keyboard of a phone.
	return !!opener && !isCovered(opener) && !opener.matches(':read-write') && focus(opener);
}

function focusTitle(place: ParentNode): boolean {
	for (const title of place.querySelectorAll<HTMLElement>('[role="heading"]')) {
		if (!title.textContent || isCovered(title)) continue;
		title.tabIndex = -1;
		// A title does nothing, so it needs no outline.
		title.style.outline = 'none';
		if (focus(title)) return true;
	}
	return false;
}

/** Milliseconds to wait for the title of a screen that is still loading. */
const PATIENCE = 10_000;

let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * Tells screen readers and the keyboard about a new screen, unless a part of it has the focus. The
 * focus moves to the control that had opened the closed screen, or else to the new screen's title.
 */
export function focusScreen(): void {
	clearTimeout(timer);
	const end = Date.now() + PATIENCE;
	const look = () => {
		if (!isFocusLost() || focusOpener() || focusTitle(document)) return;
		if (Date.now() < end) timer = setTimeout(look, 100);
	};
	// Some screens change their title right after they have opened.
	timer = setTimeout(look);
}

/**
 * Moves the focus to the title of a new part of the screen, unless a control has it. Otherwise it
 * would be lost with the button that has opened this part.
 */
export function focusPart(part: unknown): void {
	if (part instanceof HTMLElement && isFocusLost()) focusTitle(part);
}
