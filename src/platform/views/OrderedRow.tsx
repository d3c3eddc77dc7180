import { type RefObject, useLayoutEffect } from 'react';
import { View, type ViewProps } from 'react-native';

interface Props extends ViewProps {
	ref: RefObject<View | null>;
	/** The row's place in the data. */
	index: number;
}

/**
 * The `CellRendererComponent` of recycling lists. They leave a reused row where it is in the page,
 * but the Tab key and screen readers follow the order of the page. So this puts the rows in order.
 */
export function OrderedRow({ ref, index, ...props }: Props) {
	useLayoutEffect(() => {
		const row = ref.current;
		if (!(row instanceof HTMLElement)) return;
		places.set(row, index);
		const list = row.parentElement;
		if (!list) return;
		// A held Tab key needs the next row at once. Wait for the other rows of the same change.
		if (list.querySelector(':focus-visible')) queueMicrotask(() => sort(list));
		else sortAtRest(list);
	}, [ref, index]);
	return <View ref={ref} {...props} />;
}

const places = new WeakMap<Element, number>();
const placeOf = (row: Element) => places.get(row) ?? 0;

/** Milliseconds without scrolling after which a list counts as still. */
const rest = 75;

const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>();

/** Moving rows would slow down a finger that scrolls. */
function sortAtRest(list: Element, lastTop?: number) {
	clearTimeout(timers.get(list));
	const look = () => {
		const { top } = list.getBoundingClientRect();
		if (top === lastTop) sort(list);
		else sortAtRest(list, top);
	};
	timers.set(list, setTimeout(look, rest));
}

/** The row with the focus isn't moved, since it would lose it, or else the one in the middle. */
function sort(list: Element) {
	const rows = [...list.children].sort((one, other) => placeOf(one) - placeOf(other));
	const focused = rows.find((row) => row.contains(document.activeElement));
	const still = focused ?? rows[Math.floor(rows.length / 2)];
	if (!still) return;
	const place = rows.indexOf(still);
	rows.slice(0, place).reduceRight((next, row) => {
		if (row.nextSibling !== next) next.before(row);
		return row;
	}, still);
	rows.slice(place + 1).reduce((last, row) => {
		if (last.nextSibling !== row) last.after(row);
		return row;
	}, still);
}
