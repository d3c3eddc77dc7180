/**
 * A field that groups what is typed gets its text anew at each key. Phones leave the caret where the key was
 * pressed, browsers move it to the end: whoever corrects a digit of a card would write the next one there.
 */

type Moment = { field: HTMLInputElement; typed: string; after: number };

let moment: Moment | undefined;

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

// Before the app hears of the key …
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

// … and once it has drawn its answer.
window.addEventListener('input', ({ target }) => {
	const last = moment;
	// It may hold the number of a card, which goes with its field.
	moment = undefined;
	if (!last || target !== last.field || document.activeElement !== target) return;
	const { field, typed, after } = last;
	if (field.value === typed) return;
	// Before a blank, not behind it: the next "delete" takes a digit.
	let caret = 0;
	while (withoutBlanks(field.value.slice(caret)).length > after) caret += 1;
	field.setSelectionRange(caret, caret);
});
