import { type RefObject, useEffect, useEffectEvent } from 'react';
import type { ScrollView } from 'react-native';

/** Points that the mouse moves before its direction counts. */
const SLOP = 10;

/** Milliseconds that the browser needs to scroll to a page. */
const REST = 500;

/** Points per millisecond from which a drag turns the page, however short it is. */
const THROW = 0.3;

interface Press {
	x: number;
	y: number;
	time: number;
	/** Scroll offset at the start of the drag. */
	left: number;
	isDrag: boolean;
}

interface Options {
	isLocked: boolean;
	hasKeyboard: boolean;
}

/**
 * Lets the mouse drag the pages and puts the focus on them: browsers scroll only by touch, or by
 * arrow keys in the focused element.
 */
export function useBrowserPaging(
	scroller: RefObject<ScrollView | null>,
	{ isLocked, hasKeyboard }: Options,
): void {
	useEffect(() => {
		const element = scroller.current;
		if (hasKeyboard && element instanceof HTMLElement) listenToKeys(element);
	}, [scroller, hasKeyboard]);

	const mayDrag = useEffectEvent(() => !isLocked);
	useEffect(() => {
		const element = scroller.current;
		return element instanceof HTMLElement ? followMouse(element, mayDrag) : undefined;
	}, [scroller]);
}

function listenToKeys(pages: HTMLElement) {
	pages.tabIndex = 0;
	pages.focus({ preventScroll: true });
}

function followMouse(pages: HTMLElement, mayDrag: () => boolean) {
	let press: Press | undefined;
	let resting: ReturnType<typeof setTimeout> | undefined;

	const begin = ({
		pointerType,
		button,
		clientX: x,
		clientY: y,
		timeStamp: time,
	}: PointerEvent) => {
		if (pointerType !== 'mouse' || button !== 0 || !mayDrag()) return;
		press = { x, y, time, left: pages.scrollLeft, isDrag: false };
	};
	const move = ({ buttons, clientX, clientY, pointerId }: PointerEvent) => {
		// The mouse button may have been released elsewhere.
		if (buttons === 0) press = undefined;
		if (!press) return;
		const [sideways, down] = [clientX - press.x, clientY - press.y];
		if (!press.isDrag) {
			if (Math.hypot(sideways, down) < SLOP) return;
			if (Math.abs(sideways) < Math.abs(down)) {
				press = undefined;
				return;
			}
			press.isDrag = true;
			clearTimeout(resting);
			pages.setPointerCapture(pointerId);
			pages.style.scrollSnapType = 'none';
		}
		pages.scrollLeft = press.left - sideways;
	};
	const end = ({ clientX, timeStamp }: PointerEvent) => {
		if (press?.isDrag) {
			const way = press.x - clientX;
			const isThrown = Math.abs(way) / (timeStamp - press.time) > THROW;
			const turns = isThrown ? Math.sign(way) : Math.round(way / pages.clientWidth);
			const goal = press.left + turns * pages.clientWidth;
			pages.scrollBy({ left: goal - pages.scrollLeft, behavior: 'smooth' });
			resting = setTimeout(() => pages.style.removeProperty('scroll-snap-type'), REST);
			// The browser sends a click after the drag, which must not open a photo.
			addEventListener('click', stop, { capture: true, once: true });
			setTimeout(() => removeEventListener('click', stop, { capture: true }));
		}
		press = undefined;
	};
	const stop = (event: Event) => event.stopPropagation();
	// Otherwise the browser would drag the image itself.
	const keep = (event: Event) => event.preventDefault();

	pages.addEventListener('pointerdown', begin);
	pages.addEventListener('pointermove', move);
	pages.addEventListener('pointerup', end);
	pages.addEventListener('dragstart', keep);
	return () => clearTimeout(resting);
}
