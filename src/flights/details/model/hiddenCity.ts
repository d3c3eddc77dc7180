import type { Trip } from '@/core/trip/Trip';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { LiveParam } from '@/navigation/LiveParam';
import type { FlightBookHandoff } from './booking';

/** Parameters of the hidden-city warnings. Unknown names are empty. */
export type HiddenCityNotesParams = {
	/** The city where the traveller ends the trip. */
	destinationCity: string;
	destinationAirportCode: string;
	/** The city where the ticket ends, and where checked bags go. */
	finalDestinationCity: string;
	/** Names of the countries on the trip, except the one it starts in. Empty on domestic trips. */
	nonOriginCountries: string[];
	/** Called when everything is accepted. The warnings stay open until `closeWarnings` is called. */
	onComplete: LiveParam<(closeWarnings: () => void) => void>;
	/** Called when the traveller closes the warnings without accepting. */
	onClose?: LiveParam<() => void>;
};

/** The places that the hidden-city warnings mention. */
export type HiddenCityPlaces = Omit<HiddenCityNotesParams, 'onComplete' | 'onClose'>;

export function hiddenCityPlaces({
	trip,
	info,
}: Pick<FlightBookHandoff, 'trip' | 'info'>): HiddenCityPlaces {
	const { cities, nonOriginCountries, to } = info;
	const airport = trip.getDstAirport();
	return {
		destinationCity: cities[airport] ?? trip.getResponse().info.to.city,
		destinationAirportCode: airport,
		finalDestinationCity: cities[to] ?? '',
		nonOriginCountries,
	};
}

/** The same for a ticket without booking info. Its countries are unknown. */
export const placesOnTicket = (trip: Trip): HiddenCityPlaces => ({
	destinationCity: trip.getDstCityName(),
	destinationAirportCode: trip.getDstAirport(),
	finalDestinationCity: trip.getFinalDestinationCityName(),
	nonOriginCountries: [],
});

/** "Denver (DEN)": where the traveller ends the trip. */
export const destinationText = ({
	destinationCity,
	destinationAirportCode,
}: HiddenCityNotesParams) => texts.headerDestination(destinationCity, destinationAirportCode);

export interface HiddenCityNote {
	/** The name of the picture in both designs. */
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
	/** The text of the checkbox. */
	consent: string;
}

type MentionedPlaces = Pick<HiddenCityPlaces, 'finalDestinationCity' | 'nonOriginCountries'>;

const { hiddenCityCheckboxes: texts, hiddenCityCheckboxesNew } = LocalizedStrings.flights.booking;

/** Both designs have the same notes; the newer one is more concise. */
const wordings = { full: texts, brief: hiddenCityCheckboxesNew };

/** The warnings, each with its own checkbox, and the notes, which share one. */
export function hiddenCityWarnings(
	{ finalDestinationCity, nonOriginCountries }: MentionedPlaces,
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

/** Which warnings are accepted, in order, and whether the notes are. */
interface Consent {
	warnings: readonly boolean[];
	notes: boolean;
}

export const noConsent = (warnings: number): Consent => ({
	warnings: Array(warnings).fill(false),
	notes: false,
});

/** A checkbox is enabled once all before it are checked. The notes come last. */
export const isOpen = ({ warnings }: Consent, index: number) =>
	warnings.slice(0, index).every(Boolean);

/** The next thing to accept: the index of the first open warning, or the notes. */
export function nextToAccept({ warnings }: Consent) {
	const index = warnings.indexOf(false);
	return index < 0 ? warnings.length : index;
}

/** Unchecking a warning also unchecks the notes. */
export function toggleWarning({ warnings, notes }: Consent, index: number): Consent {
	const changed = warnings.map((isAccepted, place) => (place === index) !== isAccepted);
	return { warnings: changed, notes: notes && changed.every(Boolean) };
}

export const toggleNotes = (consent: Consent): Consent => ({ ...consent, notes: !consent.notes });
