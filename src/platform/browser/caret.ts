/**
 * Keeps the caret in its place in fields that format their text while the user types, such as card
 * numbers. Browsers move it to the end when the text is replaced.
 */

type Moment = { field: HTMLInputElement; typed: string; after: number };

let moment: Moment | undefined;

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

// Captures the caret before React handles the event …
window.addEventListener(
	'input',
	({ target }) => {
		const caret = target instanceof HTMLInputElement ? target.selectionEnd : null;
		if (caret === null || !(target instanceof HTMLInputElement)) return;
		const after = withoutBlanks(target.value.slice(caret)).length;
		moment = { field: target, typed: target.value, after };
	},
	true,
);

// … and restores it after React has rendered.
window.addEventListener('input', ({ target }) => {
	const last = moment;
	// Don't keep the typed text: it may be a card number.
	moment = undefined;
	if (!last || target !== last.field || document.activeElement !== target) return;
	const { field, typed, after } = last;
	if (field.value === typed) return;
	// Place the caret before a blank, so that the next "delete" removes a digit.
	let caret = 0;
	while (withoutBlanks(field.value.slice(caret)).length > after) caret += 1;
	field.setSelectionRange(caret, caret);
});
