/**
 * The fields of a request. `a[b]=1` is parsed to a record, and one with the keys 0, 1, 2 … is a
 * list.
 */
export type Field = string | Fields;
export interface Fields {
	[name: string]: Field | undefined;
}

// No prototype, so that names from outside such as "constructor" have no special meaning.
const emptyRecord = (): Fields => Object.create(null);

const decode = (text: string) => decodeURIComponent(text.replaceAll('+', ' '));

function recordAt(fields: Fields, name: string): Fields {
	const found = fields[name];
	if (typeof found === 'object') return found;
	const made = emptyRecord();
	fields[name] = made;
	return made;
}

export function readFields(form: string): Fields {
	const fields = emptyRecord();
	for (const pair of form.split('&').filter(Boolean)) {
		const [name = '', value] = pair.split('=', 2).map(decode);
		const path = name.replaceAll(']', '').split('[');
		const last = path.pop() ?? '';
		const record = path.reduce(recordAt, fields);
		// `list[]` without a value means an empty list.
		if (value !== undefined) record[last] = value;
	}
	return fields;
}

export const text = (field: Field | undefined, otherwise = '') =>
	typeof field === 'string' ? field : otherwise;

export function number(field: Field | undefined, otherwise = 0) {
	const value = Number(text(field, 'none'));
	return Number.isFinite(value) ? value : otherwise;
}

export const record = (field: Field | undefined) =>
	typeof field === 'object' ? field : emptyRecord();

export const list = (field: Field | undefined) => Object.values(record(field));
