/*
 * Makes the labelled fields, buttons and folding groups of which the panel consists. A field gets
 * its current value once, when it is made, and afterwards passes each committed change to the
 * caller's function. It keeps no link to the setting behind it, so whoever changes that elsewhere
 * has to draw the field again.
 */
import { element } from './element';

const labelled = (label: string, field: HTMLElement) => element('label', {}, label, field);

export function choice<Value extends string>(
	label: string,
	values: readonly Value[],
	current: Value,
	choose: (value: Value) => void,
) {
	const field = element(
		'select',
		{
			change: () => {
				// A select's value is a plain string. Looking it up in the list gives it back its
				// type without a cast.
				const chosen = values.find((value) => value === field.value);
				if (chosen !== undefined) choose(chosen);
			},
		},
		...values.map((value) => element('option', {}, value)),
	);
	// Has to follow the creation of the options, since a select can only take the value of an
	// option that it contains. Setting it from code fires no change event, so choose isn't called.
	field.value = current;
	return labelled(label, field);
}

export function flag(label: string, current: boolean, choose: (value: boolean) => void) {
	const field: HTMLInputElement = element('input', {
		type: 'checkbox',
		change: () => choose(field.checked),
	});
	field.checked = current;
	return labelled(label, field);
}

export function text(label: string, current: string, choose: (value: string) => void) {
	const field: HTMLInputElement = element('input', {
		type: 'text',
		change: () => choose(field.value),
	});
	field.value = current;
	return labelled(label, field);
}

/** A field for JSON. Invalid text is marked and not applied. */
export function json(label: string, current: unknown, choose: (value: unknown) => void) {
	const field = element('textarea', {
		rows: '3',
		spellcheck: 'false',
		change: () => {
			try {
				// An exception from choose marks the field just like a syntax error. The mark is
				// removed only after both have succeeded.
				choose(JSON.parse(field.value));
				field.setCustomValidity('');
			} catch (error) {
				field.setCustomValidity(String(error));
				field.reportValidity();
			}
		},
	});
	field.value = JSON.stringify(current, null, 1);
	return labelled(label, field);
}

export const button = (label: string, press: () => void) =>
	element('button', { click: press }, label);

/**
 * Lives as long as the panel's page, outside the groups, which are replaced at every start of the
 * app. Titles are the keys, so two groups with one title would open and close together.
 */
const openGroups = new Set(['Phone']);

/** A group that stays open or closed when the app restarts and the panel is drawn again. */
export function group(title: string, ...children: readonly HTMLElement[]) {
	const made: HTMLDetailsElement = element(
		'details',
		{
			toggle: () => {
				if (made.open) openGroups.add(title);
				else openGroups.delete(title);
			},
		},
		element('summary', {}, title),
		...children,
	);
	// This may fire toggle as well, which only adds a title that is already in the set.
	made.open = openGroups.has(title);
	return made;
}
