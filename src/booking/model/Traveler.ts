import { typedObjectKeys } from '@/core/collections';
import { Config } from '@/core/config/Config';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { dayjs } from '@/core/dates/dayjs';
import type { AgeCategory } from '@/core/passengers/Passengers';
import { fitsTicket, nameValidator } from '@/core/text/validators';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

/** One person who travels, under the backend's names. */
export type Traveler = {
	/** Names a saved traveller. */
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
	/** One for each programme. */
	ff_numbers?: FrequentFlyerNumber[];
	/** Whose place the traveller takes in a booking. */
	type?: AgeCategory;
};

export type FrequentFlyerNumber = { code: string; number: string };

export type FrequentFlyerProgram = { code: string; name: string };

/** A programme with the traveller's number in it. */
export type FrequentFlyerRow = FrequentFlyerProgram & { number?: string };

const labels = LocalizedStrings.profile.travelers.form;

/** In the order in which they are offered. */
export const GenderMapping = [
	{ code: 'M', label: labels.genderMale },
	{ code: 'F', label: labels.genderFemale },
	{ code: 'U', label: labels.genderUndisclosed },
	{ code: 'X', label: labels.genderUnspecified },
];

/** The last whole years of life in which someone is an infant or a child; adults are older. */
const infantAge = 2;
const childAge = 12;
const adultAge = 12;

/** Whole years up to today. Dates are compared as they are written: a birthday is the same day everywhere. */
function getAge({ birthday = '' }: Traveler): number | undefined {
	const date = /^\d{4}-\d\d-\d\d/.exec(birthday)?.[0];
	if (!date) return undefined;
	const today = DateFormatter.dateNowApiFormat();
	const years = Number(today.slice(0, 4)) - Number(date.slice(0, 4));
	return today.slice(5) < date.slice(5) ? years - 1 : years;
}

const areInfantsSupported = () => Config.getBooleanValue('isInfantsSupportEnabled');

function isInfant(traveler: Traveler) {
	const age = getAge(traveler);
	return age !== undefined && age <= infantAge && areInfantsSupported();
}

function isChild(traveler: Traveler) {
	const age = getAge(traveler);
	return age !== undefined && age <= childAge && !isInfant(traveler);
}

const isAdult = (traveler: Traveler) => (getAge(traveler) ?? 0) > adultAge;

/** Which fields a ticket can be issued with. */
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

/** What each field tells of a traveller. By what is filled in, a late reply may still take the place or not. */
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

/** What is known about a `Traveler`. */
export const Traveler = {
	childAge,
	adultAge,
	getAge,
	isInfant,
	isChild,
	isAdult,
	validateFormData,
	isValid: (traveler: Traveler) => Object.values(validateFormData(traveler)).every(Boolean),
	/** Enough for a hotel. */
	hasValidName,
	/** Whether somebody has begun to describe a person. */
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
	titleForTravelerAgeCategory,
};

/** The traveller's number in each programme, in the order of the programmes. */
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

/** Puts the number in place of the programme's earlier one; an empty one only takes that away. */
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

function titleForTravelerAgeCategory(category: AgeCategory) {
	const { adult, child, infantSeat, infantLap } = LocalizedStrings.traveler.age;
	return { adult, child, infant_seat: infantSeat, infant_lap: infantLap }[category];
}

/** The earliest birthday of someone who takes that place, in milliseconds; none where any will do. */
export const minimumTravelerBirthdateTimestamp = (category: AgeCategory) =>
	category === 'child' ? dayjs().subtract(childAge, 'year').valueOf() : undefined;

const compare = (a = '', b = '') => (a < b ? -1 : a > b ? 1 : 0);

/** By name, then by birthday. */
export const travelersSorting = (a: Traveler, b: Traveler) =>
	compare(a.name_first?.toLowerCase(), b.name_first?.toLowerCase()) ||
	compare(a.name_last?.toLowerCase(), b.name_last?.toLowerCase()) ||
	compare(a.birthday, b.birthday);
