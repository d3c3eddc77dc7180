/*
 * Lists the calls that the app's journal has recorded, and narrows them by the text in the filter.
 * Typing and new entries both lead to draw, which reads the whole journal and replaces the list.
 */
import type { Device } from '@/platform/browser/deviceWindow';
import { element } from './element';

const shownEntries = 300;

/** The app's calls to the phone, the newest first. */
export function journalView({ journal }: Device): HTMLElement {
	const filter = element('input', {
		type: 'search',
		placeholder: 'Filter',
		'aria-label': 'Filter the journal',
		// Wrapped in a function because draw is declared further down and doesn't exist yet when
		// this element is made.
		input: () => draw(),
	});
	const list = element('ol', { class: 'journal' });

	const draw = () => {
		const wanted = filter.value.toLowerCase();
		const lines = journal.read().map(({ time, service, call, args }) => ({
			clock: new Date(time).toLocaleTimeString('en-GB'),
			name: `${service}.${call}`,
			details: Object.keys(args).length > 0 ? JSON.stringify(args) : '',
		}));
		// Filters before cutting, so old matches are found even if 300 newer calls don't match.
		// The slice keeps the latest entries, and reverse puts the newest on top.
		list.replaceChildren(
			...lines
				.filter(({ name, details }) => `${name} ${details}`.toLowerCase().includes(wanted))
				.slice(-shownEntries)
				.reverse()
				.map(({ clock, name, details }) =>
					element('li', {}, element('time', {}, clock), element('b', {}, name), details),
				),
		);
	};

	// Draw once for many calls at the same time.
	let isDrawingDue = false;
	journal.subscribe(() => {
		if (isDrawingDue) return;
		isDrawingDue = true;
		requestAnimationFrame(() => {
			// Cleared before drawing, so that a call recorded from now on asks for another frame.
			isDrawingDue = false;
			draw();
		});
	});
	draw();

	return element(
		'section',
		{ class: 'grows' },
		element('h2', {}, 'Journal'),
		element(
			'div',
			{ class: 'row' },
			filter,
			element('button', { click: () => journal.clear() }, 'Clear'),
		),
		list,
	);
}
