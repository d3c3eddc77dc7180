/*
 * Checks the text helpers against tables of inputs and exact outputs. One shared function turns
 * each row into a test of its own, titled with the input and the expected result. The rows share
 * no state, so their order doesn't matter.
 */
import { stripTags } from './markup';
import { customCompactFormat, latinDigits } from './numbers';
import { convertToSlugName, transliterate, unslugify } from './slugs';
import { comparable, isTarvPartner, join } from './text';
import { ticketName } from './ticketName';
import { basicPhoneNumberValidator, emailValidator, nameValidator } from './validators';

/**
 * An arrow function passed inline has no name, so its titles begin with the bracket.
 */
const cases = <Input, Output>(
	subject: (input: Input) => Output,
	table: readonly (readonly [Input, Output])[],
) =>
	test.each(table)(`${subject.name}(%j) is %j`, (input, output) => {
		expect(subject(input)).toBe(output);
	});

cases(unslugify, [
	['new-york-2', 'New York'],
	['', ''],
]);

// Capital "Ł" stays because the table of plain letters has only the small one; slugs lowercase
// first and so lose it.
cases(transliterate, [
	['São Paulo', 'Sao Paulo'],
	['Ærø', 'Aro'],
	['Łódź', 'Łodz'],
	['Győr, Weißsee, Œuvre', 'Gyor, Weissee, Ouvre'],
]);

cases(convertToSlugName, [
	['  Rio  de Janeiro ', 'rio--de-janeiro'],
	['Łódź (centre)', 'lodz-centre'],
	['', ''],
]);

cases(comparable, [
	['Usuń Łódź', 'USUN LODZ'],
	['O’Neill’s Topkapı İstanbul', "O'NEILL'S TOPKAPI ISTANBUL"],
	['Đà Nẵng, Schloßhotel', 'DA NANG, SCHLOSSHOTEL'],
	['Ærø & ŒUVRE', 'AERO & OEUVRE'],
]);

cases(latinDigits, [
	['٠١٢٣٤٥٦٧٨٩', '0123456789'],
	['+۹۸ (९०) 21', '+98 (90) 21'],
	['１２', '１２'],
]);

// Tenths are cut: 1299 / 100 gives 12 after flooring, then 1.2.
cases(customCompactFormat, [
	[999, '999'],
	[1000, '1K'],
	[1299, '1.2K'],
	[999_999, '999.9K'],
	[1_500_000, '1.5M'],
	[2_000_000_000, '2B'],
]);

// The second argument makes the address required; by default an empty one passes.
cases(
	(email: string) => emailValidator(email, false),
	[
		['ann.lee+trip@my-mail.example.com', true],
		["sean.o'brien@example.com", true],
		['ann@example.com.con', false],
		['ann@gamil.com', false],
		['ann lee@example.com', false],
		['', false],
	],
);

// The 31 letters pass because `ticketName` cuts them to 30 before the check, while "'A." shrinks
// to a single letter.
cases(nameValidator, [
	['Ann Lee', true],
	['A', false],
	['a'.repeat(31), true],
	['Renée', true],
	["'A.", false],
	['Иван', false],
	['王伟', false],
	['Ann2', false],
]);

// In the last row, 28 letters, a blank and "M" fill the 30 places, so "Smith" is dropped.
cases(ticketName, [
	['Jürgen', 'Jurgen'],
	['O’Neill', 'ONeill'],
	[' Anne-Marie  B. ', 'Anne Marie B'],
	['Þórður Strauß', 'Thordur Strauss'],
	['Ærø Œuvre Øst', 'Aeroe Oeuvre Oest'],
	['Łukasz Đặng Aydın', 'Lukasz Dang Aydin'],
	['ØSTERGÅRD-GROß', 'OESTERGARD GROSS'],
	[`${'Anna'.repeat(7)} M Smith`, `${'Anna'.repeat(7)} M`],
]);

cases(basicPhoneNumberValidator, [
	['+1 (212) 555-0100', true],
	['1-800-FLIGHTS', false],
	['   ', false],
]);

cases(isTarvPartner, [
	['web:TarvPartner12', true],
	['TarvPartner', false],
]);

// Empty items go before the cut to two, so "Europe" is the one left over.
cases(
	(items: (string | undefined)[]) => join(items),
	[[['', 'Lyon', undefined, 'France', 'Europe'], 'Lyon, France']],
);

cases(stripTags, [
	['<b>Free</b> until <a href="/x">noon', 'Free until noon'],
	['cut <br', 'cut '],
	['Children <12 stay free. No refund.', 'Children <12 stay free. No refund.'],
]);
