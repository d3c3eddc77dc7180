import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { View } from 'react-native';

const stops = ':is(button, input, select, textarea, a[href], [tabindex="0"]):not([tabindex="-1"])';

/** The title of a popup, or the selected tab if it has tabs instead. */
const heading = ':is(h1, h2, h3, [role="heading"], [role="tab"][aria-selected="true"])';

/** The first text, for a popup without a title. */
const anyText = '[dir]';

/**
 * Moves the keyboard focus into a popup, keeps it there and restores it at the end: browsers would
 * let it move to the screen below. Escape works like the phone's back button.
 */
export function useDialogFocus(dialog: RefObject<View | null>, goBack: () => void): void {
	const didPress = useEffectEvent((element: HTMLElement, event: KeyboardEvent) => {
		if (event.key === 'Escape') goBack();
		if (event.key !== 'Tab') return;
		const controls = [...element.querySelectorAll<HTMLElement>(stops)];
		if (event.shiftKey) controls.reverse();
		const { activeElement } = document;
		if (activeElement !== element && activeElement !== controls.at(-1)) return;
		event.preventDefault();
		controls[0]?.focus();
	});

	useEffect(() => {
		const element = dialog.current;
		if (!(element instanceof HTMLElement)) return;
		const name = element.querySelector(heading) ?? element.querySelector(anyText);
		if (name?.textContent) element.setAttribute('aria-label', name.textContent);
		const before = document.activeElement;
		const listen = (event: KeyboardEvent) => didPress(element, event);
		element.addEventListener('keydown', listen);
		// A field in the popup may already have the focus.
		// Without `preventScroll` the browser would scroll to the popup, which is still outside the
		// window.
		if (!element.contains(before)) element.focus({ preventScroll: true });
		return () => {
			element.removeEventListener('keydown', listen);
			const isLost = document.activeElement === document.body;
			if (isLost && before instanceof HTMLElement) before.focus();
		};
	}, [dialog]);
}
