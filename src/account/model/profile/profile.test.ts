/*
 * Checks the profile form and the newsletter rows as plain functions, without a screen or a
 * request. The form tests build an edit from `saved` and some typed fields, then look at the
 * errors, the values to send and the merge with newer data.
 */
import { newsletterRows, withNewsletterChange } from './newsletters';
import {
	afterSaving,
	changedValues,
	changesOf,
	formOf,
	type ProfileForm,
	startEdit,
	withSaved,
} from './profileForm';

const saved = formOf({
	first_name: 'Ann',
	last_name: 'Lee',
	email: 'ann@a.co',
	phone: 12,
	source: 'tarvolin',
});
/**
 * Fields that aren't given equal the saved ones, so they don't count as changed.
 */
const typed = (fields: Partial<ProfileForm>) => ({ saved, typed: { ...saved, ...fields } });

const confirmed = { isVerified: true };
const unknown = { isVerified: false };

test.each([
	[{}, unknown, {}],
	[{ name: ' ' }, unknown, { name: 'cannot be empty' }],
	[{ phone: '' }, unknown, { phone: undefined }],
	[{ phone: 'none' }, unknown, { phone: 'invalid format' }],
	[{ airport: 'JFK' }, unknown, { airport: undefined }],
	[{ email: 'b@b' }, confirmed, { email: 'invalid format' }],
	[{ email: 'b@gamil.com' }, confirmed, { email: 'invalid format' }],
	[{ email: 'b@b.co' }, unknown, { email: 'needs verification' }],
	[
		{ email: 'b@b.co' },
		{ isVerified: false, isAvailable: false },
		{ email: 'invalid or already in use' },
	],
	[{ email: 'b@b.co' }, confirmed, { email: undefined }],
	[
		{ password: 'abc', passwordConfirm: 'abc' },
		unknown,
		{ password: 'minimum 6 characters', passwordConfirm: undefined },
	],
	[{ password: 'secret' }, unknown, { password: undefined, passwordConfirm: 'does not match' }],
])('typing %j with an address that is %j gives %j', (fields, email, errors) => {
	expect(Object.fromEntries(changesOf(typed(fields), email))).toEqual(errors);
});

test('only changed fields are sent, and never the password confirmation', () => {
	expect(changedValues(typed({ airport: 'JFK' }))).toEqual({ airport: 'JFK' });
	const edit = typed({ email: '', password: 'secret', passwordConfirm: 'secret' });
	expect(changedValues(edit)).toEqual({ email: '', password: 'secret' });
	// The typed values are now the saved ones and both passwords are empty. Even the emptied
	// address gives no error, because it no longer counts as changed.
	expect(changesOf(afterSaving(edit), unknown).size).toBe(0);
});

test('data that arrives late fills only untouched fields', () => {
	// The phone was typed over "12", so "34" outlasts the "56" that arrives. The name was
	// untouched and follows the new data.
	const edit = withSaved(typed({ phone: '34' }), { ...saved, name: 'Anna Lee', phone: '56' });
	expect(edit.typed).toMatchObject({ name: 'Anna Lee', phone: '34', email: 'ann@a.co' });
	expect(changedValues(edit)).toEqual({ phone: '34' });
	expect(withSaved(startEdit(saved), saved)).toEqual(startEdit(saved));
});

const newsletter = (key: string, isSubbed = true) => ({ key, isSubbed, name: '', description: '' });

test('the switch for all marketing mail disables the newsletters without changing them', () => {
	// "partners" isn't offered and gets no row. "hotels-deals" is the second spelling and gets the
	// same title as "hotel-deals".
	const sent = ['marketing', 'flight-deals', 'partners', 'hotels-deals'].map((key) =>
		newsletter(key),
	);
	const rows = newsletterRows(withNewsletterChange(sent, { key: 'marketing', isSubbed: false }));
	expect(rows).toMatchObject({ master: { isSubbed: false }, isEnabled: false });
	expect(rows.newsletters.map(({ title, isSubbed }) => [title, isSubbed])).toEqual([
		['Flight Deals', true],
		['Hotel Deals', true],
	]);
	// Without a "marketing" subscription nothing can disable the others, so they count as enabled.
	expect(newsletterRows([newsletter('hotel-deals')])).toMatchObject({
		master: undefined,
		isEnabled: true,
		newsletters: [{ title: 'Hotel Deals' }],
	});
});
