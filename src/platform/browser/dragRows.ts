/**
 * Lets the mouse drag rows of photos, cards and filters: browsers move them only by touch, or by the
 * wheel with the Shift key.
 */

/** Points that the mouse moves before its direction counts. */
const SLOP = 10;

/** Milliseconds that the browser needs to scroll to a page. */
const REST = 500;

/** Points per millisecond from which a drag turns the page, however short it is. */
const THROW = 0.3;

interface Press {
	row: HTMLElement;
	x: number;
	y: number;
	time: number;
	/** Scroll offset at the start of the drag. */
	left: number;
	isDrag: boolean;
}

let press: Press | undefined;
const resting = new WeakMap<HTMLElement, ReturnType<typeof setTimeout>>();

const isRow = (element: Element): element is HTMLElement =>
	element.scrollWidth > element.clientWidth &&
	/auto|scroll/.test(getComputedStyle(element).overflowX);

const rowAround = (element: Element | null): HTMLElement | null =>
	element && (isRow(element) ? element : rowAround(element.parentElement));

document.addEventListener('pointerdown', (event) => {
	const { pointerType, button, target, clientX: x, clientY: y, timeStamp: time } = event;
	const isMeant = pointerType === 'mouse' && button === 0 && target instanceof Element;
	const row = isMeant && rowAround(target);
	press = row ? { row, x, y, time, left: row.scrollLeft, isDrag: false } : undefined;
});

document.addEventListener('pointermove', ({ buttons, clientX, clientY, pointerId }) => {
	// The mouse button may have been released elsewhere.
	if (buttons === 0) press = undefined;
	if (!press) return;
	const { row } = press;
	const [sideways, down] = [clientX - press.x, clientY - press.y];
	if (!press.isDrag) {
		if (Math.hypot(sideways, down) < SLOP) return;
		if (Math.abs(sideways) < Math.abs(down)) {
			press = undefined;
			return;
		}
		press.isDrag = true;
		clearTimeout(resting.get(row));
		row.setPointerCapture(pointerId);
		row.style.scrollSnapType = 'none';
	}
	row.scrollLeft = press.left - sideways;
});

document.addEventListener('pointerup', ({ clientX, timeStamp }) => {
	if (press?.isDrag) {
		const { row, x, time } = press;
		const way = x - clientX;
		turnPage(row, Math.abs(way) / (timeStamp - time) > THROW ? way : 0);
		resting.set(
			row,
			setTimeout(() => row.style.removeProperty('scroll-snap-type'), REST),
		);
		// The browser sends a click after the drag, which must not open a card.
		addEventListener('click', stop, { capture: true, once: true });
		setTimeout(() => removeEventListener('click', stop, { capture: true }));
	}
	press = undefined;
});

const stop = (event: Event) => event.stopPropagation();

/** Scrolls a row of pages to the next one in the direction of a throw, or else to the nearest. */
function turnPage(row: HTMLElement, throwing: number) {
	const page = row.firstElementChild?.firstElementChild;
	if (!page || getComputedStyle(page).scrollSnapAlign === 'none') return;
	const width = page.clientWidth;
	const before = Math.floor(row.scrollLeft / width) * width;
	const after = Math.min(before + width, row.scrollWidth - row.clientWidth);
	const isForward = throwing ? throwing > 0 : row.scrollLeft - before > after - row.scrollLeft;
	// The element's `scrollTo` is that of React Native.
	row.scroll({ left: isForward ? after : before, behavior: 'smooth' });
}

// Otherwise the browser would drag a copy of the picture under the mouse.
document.addEventListener('dragstart', (event) => {
	if (event.target instanceof HTMLImageElement) event.preventDefault();
});

// Makes this file a module, whose names are its own.
export {};
