import isEqual from 'fast-deep-equal';
import type { AgeCategory } from '@/core/passengers/Passengers';
import { uuidv4 } from '@/core/text/text';
import { basicPhoneNumberValidator, emailValidator } from '@/core/text/validators';
import type { UserPreferences } from '@/core/user/UserPreferences';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Traveler } from './Traveler';
import { ageErrors, type FlightDays } from './travelerAge';

/** The travellers and their contact details, with the backend's field names. */
export type TravelerInformationData = {
	travellers: Traveler[];
	email: string;
	phone_number: string;
};

/** A place in the booking and its traveller. */
export type TravelerRow = {
	/** Stays the same when earlier rows are removed. */
	id: string;
	type: AgeCategory;
	traveler: Traveler;
	/** What the app or a choice of the user has filled in. */
	filledIn: Traveler;
};

/** Values from outside the form, which may change while it is open. */
export type TravelerInputs = {
	numAdults: number;
	numChildren: number;
	numInfantsSeat: number;
	numInfantsLap: number;
	/** The signed-in account. */
	currentUserData?: Pick<UserPreferences, 'first_name' | 'last_name' | 'email'>;
	initialEmail?: string;
	initialPhone?: string;
	savedTravelers?: Traveler[];
	/** Absent for hotels. */
	flightDays?: FlightDays;
};

export type TravelerInformationForm = {
	rows: TravelerRow[];
	email: string;
	emailConfirmation: string;
	phone: string;
	/** The values that the form has already applied. */
	inputs: TravelerInputs;
};

/** `cached` is the data of an earlier attempt at the same booking. */
export function startForm(inputs: TravelerInputs, cached?: Partial<TravelerInformationData>) {
	const rows = (cached?.travellers ?? []).map((traveler) =>
		makeRow(traveler.type ?? 'adult', traveler),
	);
	const form: TravelerInformationForm = {
		rows,
		email: cached?.email ?? inputs.initialEmail ?? '',
		emailConfirmation: '',
		phone: cached?.phone_number ?? inputs.initialPhone ?? '',
		inputs: { ...inputs, currentUserData: undefined, savedTravelers: undefined },
	};
	return followInputs(form, inputs);
}

const makeRow = (type: AgeCategory, traveler: Traveler = {}): TravelerRow => ({
	id: uuidv4(),
	type,
	traveler,
	// In an earlier attempt, people without an id were typed by the user.
	filledIn: traveler.hash ? traveler : {},
});

/** Applies changed inputs, but keeps what the user has typed. */
export function followInputs(
	form: TravelerInformationForm,
	inputs: TravelerInputs,
): TravelerInformationForm {
	const { initialEmail = '', initialPhone = '' } = inputs;
	const hasNewEmail = !form.email && initialEmail !== (form.inputs.initialEmail ?? '');
	const hasNewPhone = !form.phone && initialPhone !== (form.inputs.initialPhone ?? '');
	return {
		rows: welcomeUser(createTravelers(form.rows, inputs), form.inputs, inputs),
		email: hasNewEmail ? initialEmail : form.email,
		emailConfirmation: hasNewEmail ? '' : form.emailConfirmation,
		phone: hasNewPhone ? initialPhone : form.phone,
		inputs,
	};
}

/** Creates one row for each place. The first existing rows of each age are kept. */
function createTravelers(rows: readonly TravelerRow[], counts: TravelerInputs): TravelerRow[] {
	const places = [
		['adult', counts.numAdults],
		['child', counts.numChildren],
		['infant_seat', counts.numInfantsSeat],
		['infant_lap', counts.numInfantsLap],
	] as const;
	return places.flatMap(([type, count]) => {
		const present = rows.filter((row) => row.type === type);
		return Array.from({ length: count }, (_, index) => present[index] ?? makeRow(type));
	});
}

/**
 * Fills the first row with the user, and with the saved traveller of the same name. Only while the
 * row has nothing but a name.
 */
function welcomeUser(
	rows: TravelerRow[],
	before: TravelerInputs,
	{ currentUserData, savedTravelers }: TravelerInputs,
): TravelerRow[] {
	const [first, ...others] = rows;
	// Without a name the session has expired, and the same user may sign in again.
	const hasName = Boolean(currentUserData?.first_name || currentUserData?.last_name);
	const isNewUser = hasName && !isEqual(before.currentUserData, currentUserData);
	if (!first || Traveler.hasMoreThanName(first.traveler)) return rows;
	if (!isNewUser && before.savedTravelers === savedTravelers) return rows;

	const isUntouched = Traveler.haveSameName(first.traveler, travelerOf(before.currentUserData));
	const user =
		isNewUser && isUntouched && first.type === 'adult' ? travelerOf(currentUserData) : undefined;
	const name = user ?? first.traveler;
	const filledIn =
		savedTravelers?.find((one) => one.name_first && Traveler.haveSameName(one, name)) ?? user;
	return filledIn ? [{ ...first, traveler: filledIn, filledIn }, ...others] : rows;
}

function travelerOf(user: TravelerInputs['currentUserData']): Traveler {
	if (!user) return {};
	const { first_name, last_name } = user;
	return {
		hash: uuidv4(),
		...(first_name && { name_first: first_name }),
		...(last_name && { name_last: last_name }),
	};
}

export const isComplete = (traveler: Traveler, namesOnly: boolean) =>
	namesOnly ? Traveler.hasValidName(traveler) : Traveler.isValid(traveler);

/** A new address has to be typed twice, except that of the account or an earlier attempt. */
export const needsConfirmation = (
	{ email, inputs }: TravelerInformationForm,
	cachedEmail?: string,
) => email !== inputs.currentUserData?.email && email !== cachedEmail;

export const isValidPhone = basicPhoneNumberValidator;
export const isValidEmail = (email: string) => emailValidator(email);

/**
 * The errors about the group of travellers. Errors in a field are shown there. Unfinished travellers
 * are named once the last one is complete, since their forms may have been scrolled away.
 */
export function groupErrors(
	travelers: readonly Traveler[],
	namesOnly = false,
	flightDays?: FlightDays,
): string[] {
	const { duplicate, traveler } = LocalizedStrings.flights.booking.travelers.error;
	const unfinished = travelers.flatMap((one, index) =>
		isComplete(one, namesOnly) ? [] : [index + 1],
	);
	const people = travelers
		.map(Traveler.asOnTicket)
		.filter(Traveler.formattedName)
		.map((one) => `${Traveler.formattedName(one)} ${one.birthday ?? ''}`);
	return [
		...(unfinished.includes(travelers.length) ? [] : unfinished.map(traveler)),
		// Guests of hotels aren't asked for their birthday, so a typed adult would count as none.
		...(namesOnly ? [] : ageErrors(travelers, flightDays)),
		...(new Set(people).size < people.length ? [duplicate] : []),
	];
}

/** The data for the booking; undefined until everything is valid. */
export function readForm(
	form: TravelerInformationForm,
	namesOnly: boolean,
	cachedEmail?: string,
): TravelerInformationData | undefined {
	const { rows, email, emailConfirmation, phone } = form;
	const travellers = rows.map(({ type, traveler }) => Traveler.asOnTicket({ ...traveler, type }));
	const isRight =
		travellers.every((traveler) => isComplete(traveler, namesOnly)) &&
		groupErrors(travellers, namesOnly, form.inputs.flightDays).length === 0 &&
		// The confirmation and the list of trips depend on it.
		emailValidator(email, false) &&
		(email === emailConfirmation || !needsConfirmation(form, cachedEmail)) &&
		isValidPhone(phone);
	return isRight ? { travellers, email, phone_number: phone } : undefined;
}
