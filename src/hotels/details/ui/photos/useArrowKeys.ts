import { type RefObject, useEffect } from 'react';
import type { ScrollView } from 'react-native';

/** Lets the arrow keys turn the pages: browsers only scroll the element with the focus. */
export function useArrowKeys(scroller: RefObject<ScrollView | null>, isOn: boolean): void {
	useEffect(() => {
		const pages = scroller.current;
		if (isOn && pages instanceof HTMLElement) listenToKeys(pages);
	}, [scroller, isOn]);
}

function listenToKeys(pages: HTMLElement) {
	pages.tabIndex = 0;
	pages.focus({ preventScroll: true });
}
