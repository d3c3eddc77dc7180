/*
 * Follows the traveller form from its start to the data for the booking. Forms are plain values:
 * startForm makes one, followInputs returns another when the account, saved travellers or counts
 * change, and readForm gives the result or undefined. Many cases deliver inputs late or after
 * typing, because what the user has entered must survive them. The group's errors are tested on
 * lists of travellers, without a form.
 */
import {
	followInputs,
	groupErrors,
	readForm,
	startForm,
	type TravelerInformationForm,
	type TravelerInputs,
} from './travelerInformation';

const robin = {
	hash: 'r1',
	name_first: 'Robin',
	name_last: 'Lee',
	birthday: '1990-05-01',
	gender: 'X',
};
const mika = {
	hash: 'm1',
	name_first: 'Mika',
	name_last: 'Lee',
	birthday: '2020-05-01',
	gender: 'M',
};
const account = { first_name: 'Robin', last_name: 'Lee', email: 'robin@example.com' };
const one: TravelerInputs = { numAdults: 1, numChildren: 0, numInfantsSeat: 0, numInfantsLap: 0 };

/**
 * Imitates typing: only the traveller of one row changes, while filledIn and the applied inputs
 * stay as they were.
 */
const fill = (form: TravelerInformationForm, index: number, fields: object) => ({
	...form,
	rows: form.rows.map((row, at) =>
		at === index ? { ...row, traveler: { ...row.traveler, ...fields } } : row,
	),
});
const travelers = ({ rows }: TravelerInformationForm) => rows.map(({ traveler }) => traveler);

// Ages without flight days are measured on this day: Mika is 6 and Robin 36.
beforeEach(() => jest.useFakeTimers({ now: new Date('2027-01-15T12:00:00') }));

describe('the first row', () => {
	const signedIn = { ...one, currentUserData: account };
	const loaded = { ...signedIn, savedTravelers: [mika, robin] };

	test('is filled with the user’s name, then with the saved traveller of that name', () => {
		const form = startForm(signedIn);
		// The account has no traveller id, so the row gets a random one, which the saved
		// traveller's own id replaces later.
		expect(travelers(form)).toEqual([
			{ name_first: 'Robin', name_last: 'Lee', hash: expect.stringMatching(/^[\da-f-]{36}$/) },
		]);
		// The account is unchanged here; the new list alone starts another search for the name in
		// the row. Both orders of arrival have to end with the same traveller.
		expect(travelers(followInputs(form, loaded))).toEqual([robin]);
		expect(travelers(startForm(loaded))).toEqual([robin]);
	});

	test('is filled with the saved traveller if only that name lacks its accents', () => {
		const jurgen = { ...robin, name_first: 'Jurgen', name_last: 'Muller' };
		const currentUserData = { first_name: 'Jürgen', last_name: 'Müller' };
		const inputs = { ...one, currentUserData, savedTravelers: [robin, jurgen] };
		expect(travelers(startForm(inputs))).toEqual([jurgen]);
	});

	test.each([
		['a birthday typed before the reply', { birthday: '1991-01-01' }],
		['a number typed before the reply', { tsa_number: '123456789' }],
		['another spelling', { name_first: 'robin' }],
	])('keeps %s', (_, typed) => {
		const form = fill(startForm(signedIn), 0, typed);
		// Compared with the form before the reply, so that neither the typed value nor the rest of
		// the row may change.
		expect(travelers(followInputs(form, loaded))).toEqual(travelers(form));
	});

	test('follows a change of user until it is edited', () => {
		const signedOut = startForm(one);
		expect(travelers(signedOut)).toEqual([{}]);
		expect(travelers(followInputs(signedOut, loaded))).toEqual([robin]);
		const typed = fill(signedOut, 0, { name_first: 'Jo' });
		// Jo is not the name that the earlier inputs would have filled in, so the row counts as
		// edited, and no saved traveller has that name.
		expect(travelers(followInputs(typed, loaded))).toEqual([{ name_first: 'Jo' }]);
		const other = { first_name: 'Ann', last_name: 'Poe' };
		expect(
			travelers(followInputs(startForm(signedIn), { ...one, currentUserData: other })),
		).toMatchObject([{ name_first: 'Ann', name_last: 'Poe' }]);
		// An account without a name is treated as an expired session, not as another user, so the
		// filled-in name stays.
		const nameless = { first_name: undefined };
		expect(
			travelers(followInputs(startForm(signedIn), { ...one, currentUserData: nameless })),
		).toMatchObject([{ name_first: 'Robin', name_last: 'Lee' }]);
	});

	test('comes from an earlier attempt, if there was one', () => {
		// The cached row has more than a name, so neither the account nor the saved Robin replaces
		// it.
		const cached = { travellers: [{ ...mika, type: 'adult' as const }], email: 'a@b.co' };
		const form = startForm(loaded, cached);
		expect(travelers(form)).toMatchObject([mika]);
		expect(form.email).toBe('a@b.co');
	});
});

test('new counts keep the travellers of each age', () => {
	const three = { ...one, numAdults: 2, numInfantsLap: 1 };
	// Rows are ordered by age category: 0 and 1 are the adults, 2 is the lap infant.
	const form = fill(fill(startForm(three), 1, robin), 2, mika);
	const more = followInputs(form, { ...three, numAdults: 3, numChildren: 1 });
	expect(more.rows.map(({ type }) => type)).toEqual([
		'adult',
		'adult',
		'adult',
		'child',
		'infant_lap',
	]);
	// Robin stays second among the adults, and Mika moves from index 2 to 4 because rows are
	// matched within their category, not by position in the whole list.
	expect(travelers(more)).toEqual([{}, robin, {}, {}, mika]);
	// With one adult left, the first row is kept although it is empty, and Robin's row goes.
	expect(travelers(followInputs(more, one))).toEqual([{}]);
});

test('a late email address only fills an empty field', () => {
	const late = { ...one, initialEmail: 'late@example.com', initialPhone: '5550100' };
	const form = { ...startForm(one), phone: '1' };
	expect(followInputs(form, late)).toMatchObject({ email: 'late@example.com', phone: '1' });
	// The user has cleared the field.
	const emptied = { ...startForm(late), email: '' };
	// The initial address equals the one already applied, so it isn't filled in again when only
	// the counts change.
	expect(followInputs(emptied, { ...late, numAdults: 2 })).toMatchObject({ email: '' });
});

test('shows the errors of the group', () => {
	const alone = [
		'Children younger than 12 need to travel with someone who is at least 12 years of age.',
	];
	const same = ['Travelers cannot have the same details'];
	expect(groupErrors([mika])).toEqual(alone);
	expect(groupErrors([mika, robin])).toEqual([]);
	// The last traveller is unfinished, so nobody is asked to complete anything yet. Without a
	// birthday, that traveller doesn't count as an adult companion either.
	expect(groupErrors([mika, {}])).toEqual(alone);
	// Names are compared as they would be on the ticket, so the trailing space makes no
	// difference. A birthday in only one of them does.
	expect(groupErrors([{ name_first: 'Al' }, { name_first: 'Al ' }])).toEqual(same);
	expect(groupErrors([{ name_first: 'Al' }, { name_first: 'Al', birthday: '1990-01-01' }])).toEqual(
		[],
	);
	expect(groupErrors([{}, {}])).toEqual([]);
	// The last traveller is complete, so the gaps before it are named, counting from 1. Mika is a
	// duplicate even though one of the two entries lacks a gender.
	expect(groupErrors([robin, {}, { ...mika, gender: '' }, mika])).toEqual([
		'Please complete the details of traveler 2.',
		'Please complete the details of traveler 3.',
		...same,
	]);
	expect(groupErrors([{ name_first: 'Al', name_last: 'Li' }, robin], true)).toEqual([]);
	// With names only, ages aren't checked, so a child beside someone without a birthday is fine.
	expect(groupErrors([mika, { name_first: 'Al', name_last: 'Li' }], true)).toEqual([]);
});

describe('the report', () => {
	// The address is that of the account, so it is valid with an empty confirmation. Each case
	// below changes this form in one respect.
	const complete = {
		...startForm({ ...one, currentUserData: account, savedTravelers: [robin] }),
		email: 'robin@example.com',
		phone: '+1 (555) 010-0',
	};
	test.each([
		['all is right', {}, true],
		['no e-mail at all', { email: '' }, false],
		['a new address', { email: 'new@example.com' }, false],
		[
			'a new address typed twice',
			{ email: 'new@example.com', emailConfirmation: 'new@example.com' },
			true,
		],
		['the address of an earlier attempt', { email: 'old@example.com' }, true],
		['no address', { email: 'robin' }, false],
		['no phone', { phone: ' ' }, false],
		['letters in the phone', { phone: '555 CALL' }, false],
		['a child alone', fill(complete, 0, mika), false],
	])('%s', (_, changes, isRight) => {
		const data = readForm({ ...complete, ...changes }, false, 'old@example.com');
		expect(data !== undefined).toBe(isRight);
	});
	test('contains the age category of each place', () => {
		expect(readForm(complete, false)).toEqual({
			travellers: [{ ...robin, type: 'adult' }],
			email: 'robin@example.com',
			phone_number: '+1 (555) 010-0',
		});
		// A missing birthday matters for flights, but not where names are enough.
		const guest = fill(complete, 0, { birthday: undefined });
		expect(readForm(guest, false)).toBeUndefined();
		expect(readForm(guest, true)).toBeDefined();
	});
});
