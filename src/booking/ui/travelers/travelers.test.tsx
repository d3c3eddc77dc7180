/*
 * Tests the traveller step through its visible fields and through the data it reports to its
 * owner. Before each test, the query cache is filled with saved travellers and the backend call is
 * mocked with the same reply. Most tests then call `open`, which renders the step for one adult
 * and returns the mock that receives the reports. The hotel test has an owner with state instead,
 * because adding and removing guests needs a changing number of adults.
 */
import { cache, WithCache } from '@test/renderScreen';
import { act, fireEvent, render, screen, within } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { Router } from '@/core/backend/Router';
import { travelersQuery } from '../../data/travelers';
import { readSavedTravelers } from '../../model/savedTravelers';
import type { TravelerInformationData } from '../../model/travelerInformation';
import { FrequentFlyerProvider } from './FrequentFlyerProvider';
import { TravelerInformation } from './TravelerInformation';

const programs = [
	{ code: 'AA', name: 'Ant Air' },
	{ code: 'BB', name: 'Bee Air' },
];
const robin = {
	hash: 'r1',
	name_first: 'Robin',
	name_last: 'Lee',
	birthday: '1990-05-01',
	gender: 'X',
	tsa_number: 'null',
};
/**
 * Has the same name as the other Robin, so the choice has to tell them apart by birthday.
 */
const youngRobin = { ...robin, hash: 'r2', birthday: '2001-02-03' };
/**
 * The birthday is no real date, so choosing this traveller leaves the row incomplete.
 */
const mika = {
	...robin,
	hash: 'm1',
	name_first: 'Mika',
	birthday: '0000-00-00',
	tsa_number: 'TT1234567',
};

/**
 * The index picks among fields with the same label, one per traveller: index 1 is the field of the
 * second guest.
 */
const field = (name: string, index = 0) => {
	const input = screen.getAllByLabelText<HTMLInputElement>(name)[index];
	if (!input) throw new Error(`No field ${name}`);
	return input;
};
const type = (name: string, text: string, index?: number) =>
	fireEvent.change(field(name, index), { target: { value: text } });

beforeEach(() => {
	// The null, the empty object and the entry with only a hash must not turn up among the offered
	// travellers.
	const reply = {
		travelers: [youngRobin, robin, null, {}, { hash: 'n1' }, mika],
		ff_map: programs,
	};
	// With the cache filled, the saved travellers are there at the first render, and tests don't
	// have to wait for them.
	cache.setQueryData(travelersQuery.queryKey, readSavedTravelers(reply));
	jest.spyOn(Router, 'requestJSON').mockResolvedValue(reply);
});

type Given = Partial<ComponentProps<typeof TravelerInformation>>;

/** The account's address doesn't have to be typed twice. */
const account = {
	currentUserData: { email: 'robin@example.com' },
	initialEmail: 'robin@example.com',
};

/**
 * The given props come last and so override the defaults. Without `codes`, no programme is
 * prescribed.
 */
function open(given: Given = {}, codes?: string[]) {
	const report = jest.fn<void, [TravelerInformationData?]>();
	render(
		<FrequentFlyerProvider
			frequentFlyerCodesToShow={codes}
			isFrequentFlyerEnabled
			isKnownTravelerNumberEnabled
		>
			<TravelerInformation
				{...account}
				numAdults={1}
				numChildren={0}
				numInfantsLap={0}
				numInfantsSeat={0}
				onChangeData={report}
				showSummary={false}
				{...given}
			/>
		</FrequentFlyerProvider>,
		{ wrapper: WithCache },
	);
	return report;
}

test('a typed traveller is reported once everything is complete', () => {
	const report = open({ initialPhone: '5550100' });
	// The first report comes even without data, so that the owner knows the step is incomplete.
	expect(report.mock.calls).toEqual([[undefined]]);
	type('First Name', 'Mary ');
	// The field keeps the space at the end, although the reported name is trimmed. Otherwise "Mary
	// Ann" couldn't be typed.
	expect(field('First Name').value).toBe('Mary ');
	type('First Name', 'Mary Ann');
	type('Last Name', 'L');
	expect(field('Last Name').getAttribute('aria-invalid')).toBe('true');
	type('Last Name', 'Lee');
	fireEvent.change(screen.getByRole('combobox', { name: 'Gender' }), { target: { value: 'F' } });
	// The birthday is still missing, so the data stayed undefined through all these changes, and
	// equal data isn't reported twice.
	expect(report).toHaveBeenCalledTimes(1);

	fireEvent.click(screen.getByRole('button', { name: 'Date of Birth' }));
	// Cancelling leaves the birthday unset, so there is still nothing new to report.
	fireEvent.click(screen.getByText('Cancel'));
	expect(report).toHaveBeenCalledTimes(1);
	fireEvent.click(screen.getByRole('button', { name: 'Date of Birth' }));
	const list = (name: string) => screen.getByLabelText(`Date of Birth: ${name}`);
	// The months count from 0. January 31 is chosen first, then February, which has only 29 days
	// in 1996, so the day has to move from 31 to 29.
	fireEvent.change(list('year'), { target: { value: '1996' } });
	fireEvent.change(list('month'), { target: { value: '0' } });
	fireEvent.change(list('day'), { target: { value: '31' } });
	fireEvent.change(list('month'), { target: { value: '1' } });
	fireEvent.click(screen.getByText('OK'));
	expect(report).toHaveBeenLastCalledWith({
		travellers: [
			{
				name_first: 'Mary Ann',
				name_last: 'Lee',
				gender: 'F',
				birthday: '1996-02-29',
				type: 'adult',
			},
		],
		email: 'robin@example.com',
		phone_number: '5550100',
	});
});

test('a name without Latin letters shows an error text, an unfinished one doesn’t', () => {
	open();
	type('First Name', 'J');
	expect(field('First Name').getAttribute('aria-invalid')).toBe('true');
	expect(screen.queryByText(/invalid format/)).toBeNull();
	// Cyrillic and Chinese names can't be finished into a valid one by typing on, so they get a
	// text at once.
	for (const name of ['Иван', '李']) {
		type('First Name', name);
		screen.getByText('First Name - invalid format');
	}
});

test('the summary and the booking have the names that tickets can have', () => {
	const travellers = [{ name_first: 'Jürgen', name_last: 'O’Brien' }];
	// For hotels the name is enough: there is no birthday or gender here, and the data is still
	// complete.
	const cached = { travellers, phone_number: '5550100' };
	const report = open({ cached, isHotels: true, showSummary: true });
	screen.getByText('Jurgen OBrien');
	// The data is also reported while only the summary is shown.
	expect(report.mock.lastCall?.[0]?.travellers).toEqual([
		{ name_first: 'Jurgen', name_last: 'OBrien', type: 'adult' },
	]);
});

test('contact details say what is wrong with them', () => {
	open();
	// The order matters: the confirmation is compared with the unfinished address typed just
	// before it.
	for (const [name, text, error] of [
		['Email Address', 'ada@example', 'invalid format'],
		['Confirm Email Address', 'ada@example.com', 'does not match'],
		['Phone Number', 'none', 'invalid format'],
	] as const) {
		type(name, text);
		screen.getByText(`${name} - ${error}`);
	}
	// Completing the address settles both errors, since it now equals the confirmation.
	type('Email Address', 'ada@example.com');
	expect(screen.queryByText(/^(Confirm )?Email Address - /)).toBeNull();
});

test('a saved traveller can be chosen with all numbers, and removed again', () => {
	const report = open({ initialPhone: '5550100' }, ['BB']);
	const choice = screen.getByLabelText('Choose a traveler');
	// The travellers are sorted, unlike in the reply, where the younger Robin comes first and Mika
	// last. Unusable entries are gone.
	expect(
		within(choice)
			.getAllByRole('option')
			.map(({ textContent }) => textContent),
	).toEqual(['Add a new traveler', 'Mika Lee', 'Robin Lee, 05/01/1990', 'Robin Lee, 02/03/2001']);
	expect(screen.queryByLabelText('Known Traveler #')).toBeNull();
	fireEvent.change(choice, { target: { value: '0' } });
	expect(field('First Name').value).toBe('Mika');
	expect(report.mock.lastCall).toEqual([undefined]);
	expect(field('Known Traveler #').value).toBe('TT1234567');
	// The known traveller number belongs to Mika, so it must not stay with another name.
	type('First Name', 'Greta');
	expect(screen.queryByLabelText('Known Traveler #')).toBeNull();
	// Choosing the same traveller again brings back the saved name and number.
	fireEvent.change(choice, { target: { value: '0' } });
	expect(field('Known Traveler #').value).toBe('TT1234567');
	fireEvent.change(choice, { target: { value: '-1' } });
	expect(field('First Name').value).toBe('');
	expect(screen.queryByLabelText('Known Traveler #')).toBeNull();
});

test('the number for the only accepted programme is reported while typing', () => {
	const cached = { travellers: [robin], phone_number: '1' };
	const report = open({ cached }, ['BB']);
	fireEvent.click(screen.getByText(/Known Traveler & Frequent Flyer/));
	// The field is really focused, because it may only disappear once the focus leaves it.
	act(() => field('Frequent Flyer #').focus());
	type('Frequent Flyer #', '12 ');
	expect(report.mock.lastCall?.[0]?.travellers[0]?.ff_numbers).toEqual([
		{ code: 'BB', number: '12' },
	]);
	// The field stays, because the user may want to type another number.
	type('Frequent Flyer #', '');
	// An emptied number is removed from the data and not reported as an empty text.
	expect(report.mock.lastCall?.[0]?.travellers[0]?.ff_numbers).toEqual([]);
	act(() => field('Frequent Flyer #').blur());
	expect(screen.queryByLabelText('Frequent Flyer #')).toBeNull();
});

test('without a fixed programme, each can have a number', () => {
	const cached = { travellers: [robin], phone_number: '1' };
	const report = open({ cached });
	// Looked up anew each time, since the list may be rendered again after a number is added.
	const programme = () => screen.getByRole('combobox', { name: 'Airline Frequent Flyer' });
	for (const [code, number] of [
		['BB', '12'],
		['AA', '34'],
	]) {
		fireEvent.change(programme(), { target: { value: code } });
		act(() => field('Frequent Flyer #').focus());
		type('Frequent Flyer #', number ?? '');
		act(() => field('Frequent Flyer #').blur());
		expect(screen.queryByLabelText('Frequent Flyer #')).toBeNull();
	}
	fireEvent.click(screen.getByRole('button', { name: 'Delete: Bee Air - 12' }));
	expect(report.mock.lastCall?.[0]?.travellers[0]?.ff_numbers).toEqual([
		{ code: 'AA', number: '34' },
	]);
	// A programme whose number was deleted can be chosen again.
	expect(within(programme()).getByText('Bee Air')).toBeTruthy();
});

test('the programmes stay after a reply without them', async () => {
	// The cache already holds the programmes from the setup. The travellers are replaced by the
	// empty list, but the missing programmes are not.
	const reply = { travelers: [], ff_map: null };
	jest.mocked(Router.requestJSON).mockResolvedValue(reply);
	expect(await cache.fetchQuery(travelersQuery)).toEqual({ travelers: [], ff_map: programs });
});

/**
 * Plays the owner, who has to change the number of adults whenever a guest is added or removed.
 */
function Hotel({ report }: { report: (data?: TravelerInformationData) => void }) {
	const [guests, setGuests] = useState(3);
	return (
		<TravelerInformation
			{...account}
			isHotels
			numAdults={guests}
			numChildren={0}
			numInfantsLap={0}
			numInfantsSeat={0}
			onAddMore={() => setGuests(guests + 1)}
			onChangeData={report}
			onRemove={() => setGuests(guests - 1)}
			showSummary={false}
		/>
	);
}

test('removing a guest keeps the others', () => {
	const report = jest.fn<void, [TravelerInformationData?]>();
	render(<Hotel report={report} />, { wrapper: WithCache });
	type('Phone Number', '5550100');
	for (const [index, name] of ['Al', 'Bo', 'Cy'].entries()) {
		type('First Name', name, index);
		type('Last Name', 'Lee', index);
	}
	const names = () => report.mock.lastCall?.[0]?.travellers.map(({ name_first }) => name_first);
	expect(names()).toEqual(['Al', 'Bo', 'Cy']);
	// The first guest has no delete button, so at least one always remains.
	expect(screen.queryByRole('button', { name: 'Delete: Guest 1' })).toBeNull();
	fireEvent.click(screen.getByRole('button', { name: 'Delete: Guest 2' }));
	// The number of guests falls from 3 to 2, but it is Bo's row that goes and not the last one.
	expect(names()).toEqual(['Al', 'Cy']);
	// Cy has moved up to index 1, and typing there must reach that row.
	type('Last Name', 'Poe', 1);
	expect(names()).toEqual(['Al', 'Cy']);
	fireEvent.click(screen.getByText('Add a guest'));
	// The new guest has no name yet, so the data as a whole is incomplete again.
	expect(report.mock.lastCall).toEqual([undefined]);
	expect(field('First Name', 2).value).toBe('');
});
