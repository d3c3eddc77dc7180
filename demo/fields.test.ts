/*
 * Sends encoded forms through readFields and takes the values out again with the typed readers.
 */
import { list, number, readFields, record, text } from './fields';

test('names in brackets become records and lists again', () => {
	// Splitting at & and = comes before decoding, so %3D%26 survives as the value "=&".
	const fields = readFields(
		'counts%5Badults%5D=2&codes%5B0%5D=NYC&codes%5B1%5D=S%C3%A3o+Paulo&none%5B%5D&deep%5Ba%5D%5Bb%5D=%3D%26',
	);
	expect(number(record(fields.counts).adults)).toBe(2);
	expect(list(fields.codes)).toEqual(['NYC', 'São Paulo']);
	expect(list(fields.none)).toEqual([]);
	expect(text(record(record(fields.deep).a).b)).toBe('=&');
});

test('a name that means something to the language is only a name', () => {
	readFields('__proto__%5Bpolluted%5D=yes');
	expect({}).not.toHaveProperty('polluted');
});
