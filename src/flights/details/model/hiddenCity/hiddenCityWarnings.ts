import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { HiddenCityNotesParams } from './HiddenCityNotesParams';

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

export interface HiddenCityWarning extends HiddenCityNote {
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
