import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { LiveParam } from '@/navigation/LiveParam';
import type { FlightBookHandoff } from './booking';

/** What opens the hidden-city warnings; names that nobody knows are empty. */
export type HiddenCityNotesParams = {
	/** Where the traveller gets off. */
	destinationCity: string;
	destinationAirportCode: string;
	/** Where the ticket ends, and checked bags with it. */
	finalDestinationCity: string;
	/** Names of the countries on the trip besides the one it starts in; with any, the trip is international. */
	nonOriginCountries: string[];
	/** All is accepted. The warnings stay until they are closed with the function that is handed over. */
	onComplete: LiveParam<(closeWarnings: () => void) => void>;
	/** The traveller has thought better of it; the warnings close by themselves. */
	onClose?: LiveParam<() => void>;
};

/** What the hidden-city warnings say of a trip. */
export function hiddenCityPlaces({
	trip,
	info,
}: Pick<FlightBookHandoff, 'trip' | 'info'>): Omit<
	HiddenCityNotesParams,
	'onComplete' | 'onClose'
> {
	const { cities, nonOriginCountries, to } = info;
	const airport = trip.getDstAirport();
	return {
		destinationCity: cities[airport] ?? trip.getResponse().info.to.city,
		destinationAirportCode: airport,
		finalDestinationCity: cities[to] ?? '',
		nonOriginCountries,
	};
}

/** "Denver (DEN)": where the traveller gets off. */
export const destinationText = ({
	destinationCity,
	destinationAirportCode,
}: HiddenCityNotesParams) => texts.headerDestination(destinationCity, destinationAirportCode);

export interface HiddenCityNote {
	/** Its picture's name in both sets of artwork. */
	picture:
		| 'angryAirlines'
		| 'badWeather'
		| 'frequentFlyer'
		| 'needVisa'
		| 'noCheckedBags'
		| 'passport'
		| 'proofOfReturn';
	title: string;
	description: string;
}

interface HiddenCityWarning extends HiddenCityNote {
	/** What the traveller says to it. */
	consent: string;
}

type Trip = Pick<HiddenCityNotesParams, 'finalDestinationCity' | 'nonOriginCountries'>;

const { hiddenCityCheckboxes: texts, hiddenCityCheckboxesNew } = LocalizedStrings.flights.booking;

/** Both designs say the same, the newer one more briefly. */
const wordings = { full: texts, brief: hiddenCityCheckboxesNew };

/** What can go wrong on a hidden-city trip: each warning is accepted by itself, the notes all at once. */
export function hiddenCityWarnings(
	{ finalDestinationCity, nonOriginCountries }: Trip,
	wording: keyof typeof wordings,
): { warnings: HiddenCityWarning[]; notes: HiddenCityNote[] } {
	const { bags, passport, visa, notes } = wordings[wording];
	const isInternational = nonOriginCountries.length > 0;
	const countries = nonOriginCountries.join(texts.visa.countriesSeparator);

	const backpackOnly: HiddenCityWarning = {
		picture: 'noCheckedBags',
		title: texts.bags.title,
		description: bags.description(finalDestinationCity),
		consent: texts.bags.checkbox,
	};
	const abroad: HiddenCityWarning[] = [
		{
			picture: 'passport',
			title: texts.passport.title,
			description: passport.description(finalDestinationCity),
			consent: texts.passport.checkbox,
		},
		{
			picture: 'needVisa',
			title: texts.visa.title,
			description: visa.description(countries),
			consent: texts.visa.checkbox,
		},
	];
	const note = (picture: keyof typeof notes): HiddenCityNote => ({
		picture,
		title: texts.notes[picture].title,
		description: notes[picture].description,
	});
	const always = [note('frequentFlyer'), note('badWeather'), note('angryAirlines')];
	return {
		warnings: isInternational ? [backpackOnly, ...abroad] : [backpackOnly],
		notes: isInternational ? [note('proofOfReturn'), ...always] : always,
	};
}

/** Which warnings the traveller has accepted, in their order, and whether the notes after them. */
interface Consent {
	warnings: readonly boolean[];
	notes: boolean;
}

export const noConsent = (warnings: number): Consent => ({
	warnings: Array(warnings).fill(false),
	notes: false,
});

/** Each is open once all before it are accepted; the notes come after the last warning. */
export const isOpen = ({ warnings }: Consent, index: number) =>
	warnings.slice(0, index).every(Boolean);

/** Where the traveller has to go on: the first warning that isn't accepted, or the notes. */
export function nextToAccept({ warnings }: Consent) {
	const index = warnings.indexOf(false);
	return index < 0 ? warnings.length : index;
}

/** Whoever takes a consent back reads the notes again. */
export function toggleWarning({ warnings, notes }: Consent, index: number): Consent {
	const changed = warnings.map((isAccepted, place) => (place === index) !== isAccepted);
	return { warnings: changed, notes: notes && changed.every(Boolean) };
}

export const toggleNotes = (consent: Consent): Consent => ({ ...consent, notes: !consent.notes });
