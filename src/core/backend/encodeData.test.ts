/*
 * Fixes the form encoding by example: undefined vanishes but null becomes text, list members are
 * numbered from 0, and an empty list leaves a bare `seats[]` without "=".
 */
import { encodeData, type FormRecord } from './encodeData';

test.each<[FormRecord, string]>([
	[{}, ''],
	[{ q: 'São Paulo & more' }, 'q=S%C3%A3o%20Paulo%20%26%20more'],
	[{ free: 'aZ9-_.', bare: "!~*'()" }, 'free=aZ9-_.&bare=%21%7E%2A%27%28%29'],
	[
		{ 'counts[adults]': 2, flag: false, none: null, absent: undefined },
		'counts%5Badults%5D=2&flag=false&none=null',
	],
	[{ a: { b: [1, { c: 'x' }] } }, 'a%5Bb%5D%5B0%5D=1&a%5Bb%5D%5B1%5D%5Bc%5D=x'],
	[{ seats: [], last: 1 }, 'seats%5B%5D&last=1'],
])('writes %j as the backend reads it', (data, text) => {
	expect(encodeData(data)).toBe(text);
});
