import { typedObjectKeys } from '@/core/collections';
import type { AgeCategory } from '@/core/passengers/Passengers';
import { ticketName } from '@/core/text/ticketName';
import { fitsTicket, nameValidator } from '@/core/text/validators';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** A traveller, with the backend's field names. */
export type Traveler = {
	/** The id of a saved traveller. */
	hash?: string;
	name_first?: string;
	name_middle?: string;
	name_last?: string;
	/** "YYYY-MM-DD" */
	birthday?: string;
	/** A code of `GenderMapping`. */
	gender?: string;
	/** The known-traveller number. The backend writes "null" for none. */
	tsa_number?: string;
	/** At most one per programme. */
	ff_numbers?: FrequentFlyerNumber[];
	/** The place that the traveller takes in a booking. */
	type?: AgeCategory;
};

export type FrequentFlyerNumber = { code: string; number: string };

export type FrequentFlyerProgram = { code: string; name: string };

/** A programme with the traveller's number, if there is one. */
export type FrequentFlyerRow = FrequentFlyerProgram & { number?: string };

const labels = LocalizedStrings.profile.travelers.form;

/** In the order of the picker. */
export const GenderMapping = [
	{ code: 'M', label: labels.genderMale },
	{ code: 'F', label: labels.genderFemale },
	{ code: 'U', label: labels.genderUndisclosed },
	{ code: 'X', label: labels.genderUnspecified },
];

/** The traveller with the names that the ticket will show. Empty ones stay empty. */
const asOnTicket = ({ name_first, name_middle, name_last, ...traveler }: Traveler): Traveler => ({
	...traveler,
	...(name_first !== undefined && { name_first: ticketName(name_first) }),
	...(name_middle !== undefined && { name_middle: ticketName(name_middle) }),
	...(name_last !== undefined && { name_last: ticketName(name_last) }),
});

/** Compares the names as tickets have them: saved ones may lack the accents. */
const haveSameName = (a: Traveler, b: Traveler) =>
	ticketName(a.name_first) === ticketName(b.name_first) &&
	ticketName(a.name_last) === ticketName(b.name_last);

/** Whether each field is valid for a ticket. */
const validateFormData = ({
	name_first = '',
	name_middle = '',
	name_last = '',
	birthday,
	gender,
}: Traveler) => ({
	name_first: nameValidator(name_first),
	name_middle: fitsTicket(name_middle),
	name_last: nameValidator(name_last),
	birthday: Boolean(birthday),
	gender: Boolean(gender),
});

function hasValidName(traveler: Traveler) {
	const { name_first, name_last } = validateFormData(traveler);
	return name_first && name_last;
}

/** The group of each field: they decide whether a late reply may replace the traveller. */
const subjects: Record<Exclude<keyof Traveler, 'hash' | 'type'>, 'name' | 'person' | 'numbers'> = {
	name_first: 'name',
	name_last: 'name',
	name_middle: 'person',
	birthday: 'person',
	gender: 'person',
	tsa_number: 'numbers',
	ff_numbers: 'numbers',
};

const isFilledIn = (traveler: Traveler, ...wanted: (typeof subjects)[keyof typeof subjects][]) =>
	typedObjectKeys(subjects).some(
		(field) => wanted.includes(subjects[field]) && Boolean(traveler[field]?.length),
	);

/** Functions for a `Traveler`. */
export const Traveler = {
	asOnTicket,
	haveSameName,
	validateFormData,
	isValid: (traveler: Traveler) => Object.values(validateFormData(traveler)).every(Boolean),
	/** Sufficient for hotels. */
	hasValidName,
	/** Whether anything about the person is filled in. */
	isChanged: (traveler: Traveler) => isFilledIn(traveler, 'name', 'person'),
	hasMoreThanName: (traveler: Traveler) => isFilledIn(traveler, 'person', 'numbers'),
	formattedName: ({ name_first, name_middle, name_last }: Traveler) =>
		[name_first, name_middle, name_last]
			.map((name) => name?.trim())
			.filter(Boolean)
			.join(' '),
	tsaNumber: ({ tsa_number }: Traveler) =>
		tsa_number && tsa_number !== 'null' ? tsa_number.trim() : undefined,
	frequentFlyersData,
};

/** The traveller's number for each programme, in the order of the programmes. */
function frequentFlyersData(
	numbers: readonly FrequentFlyerNumber[] = [],
	programs: readonly FrequentFlyerProgram[] = [],
): FrequentFlyerRow[] {
	return programs.map(({ code, name }) => ({
		code,
		name,
		number: numbers.find((entry) => entry.code === code)?.number,
	}));
}

/** Sets the number of a programme. An empty number removes it. */
export function withFrequentFlyerNumber(
	numbers: readonly FrequentFlyerNumber[] = [],
	changed: FrequentFlyerNumber,
): FrequentFlyerNumber[] {
	const isOther = ({ code }: FrequentFlyerNumber) => code !== changed.code;
	if (!changed.number) return numbers.filter(isOther);
	return numbers.every(isOther)
		? [...numbers, changed]
		: numbers.map((entry) => (isOther(entry) ? entry : changed));
}

const compare = (a = '', b = '') => (a < b ? -1 : a > b ? 1 : 0);

/** By name, then by birthday. */
export const travelersSorting = (a: Traveler, b: Traveler) =>
	compare(a.name_first?.toLowerCase(), b.name_first?.toLowerCase()) ||
	compare(a.name_last?.toLowerCase(), b.name_last?.toLowerCase()) ||
	compare(a.birthday, b.birthday);
