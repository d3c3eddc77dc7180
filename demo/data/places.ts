import { type Airport, airportsByCode } from './airports';
import { remembered } from './seeded';

/**
 * Anything that flights can be searched from or to: an airport, a city with several, a country or a
 * continent.
 */
export interface Place {
	slug: string;
	/** Only for airports and cities. */
	code?: string;
	title: string;
	subtitle: string;
	image: string;
	/** The busiest first. */
	airports: Airport[];
}

export const slugOf = (name: string) =>
	name
		.normalize('NFD')
		.replace(/[\u0300-\u036f'’.]/g, '')
		.replace(/[^A-Za-z0-9]+/g, '-')
		.toLowerCase();

const citiesWithSeveralAirports: Record<string, string[]> = {
	NYC: ['JFK', 'EWR', 'LGA'],
	CHI: ['ORD', 'MDW'],
	WAS: ['IAD', 'DCA', 'BWI'],
	MIL: ['MXP', 'LIN', 'BGY'],
	YTO: ['YYZ', 'YTZ'],
	PAR: ['CDG', 'ORY'],
	TYO: ['HND', 'NRT'],
	LON: ['LHR', 'LGW', 'STN', 'LTN', 'LCY'],
};

/** The shared code of a city with several airports, otherwise the airport's own. */
export const cityCodeOf = ({ code }: Airport) =>
	Object.entries(citiesWithSeveralAirports).find(([, codes]) => codes.includes(code))?.[0] ?? code;

/** The airports that serve the same city, itself included. */
export async function neighborsOf(airport: Airport): Promise<Airport[]> {
	const codes = citiesWithSeveralAirports[cityCodeOf(airport)] ?? [airport.code];
	const byCode = await airportsByCode();
	return codes.flatMap((code) => byCode.get(code) ?? []);
}

const continentNames: Record<string, string> = {
	AF: 'Africa',
	AS: 'Asia',
	EU: 'Europe',
	NA: 'North America',
	OC: 'Oceania',
	SA: 'South America',
};

const addressOf = ({ city, state, country }: Airport) =>
	[city, state, country].filter(Boolean).join(',');

const airportPlace = (airport: Airport): Place => ({
	slug: airport.code,
	code: airport.code,
	title: airport.name,
	subtitle: addressOf(airport),
	image: '/img/hint/plane.png',
	airports: [airport],
});

function cityPlace(code: string, airports: Airport[]): Place[] {
	const [busiest] = airports;
	if (!busiest) return [];
	const subtitle = addressOf(busiest);
	return [
		{ slug: code, code, title: busiest.city, subtitle, image: '/img/hint/city.png', airports },
	];
}

function regions(airports: Airport[], kind: 'Country' | 'Continent'): Place[] {
	const names = new Map<string, Airport[]>();
	for (const airport of airports) {
		const name = kind === 'Country' ? airport.country : continentNames[airport.continent];
		if (name) names.set(name, [...(names.get(name) ?? []), airport]);
	}
	return [...names].map(([title, inside]) => ({
		slug: slugOf(title),
		title,
		subtitle: kind,
		image:
			kind === 'Country'
				? '/img/hint/country.png'
				: `/img/flights/continents/${inside[0]?.continent.toLowerCase()}.svg`,
		airports: inside,
	}));
}

const allPlaces = remembered(
	() => '',
	async (): Promise<Place[]> => {
		const byCode = await airportsByCode();
		const all = [...byCode.values()];
		const cities = Object.entries(citiesWithSeveralAirports).flatMap(([code, members]) =>
			cityPlace(
				code,
				members.flatMap((member) => byCode.get(member) ?? []),
			),
		);
		return [
			...cities,
			...regions(all, 'Continent'),
			...regions(all, 'Country'),
			...all.map(airportPlace),
		];
	},
);

/** Finds a place by its code or slug, or by the name of a city, such as "new-york". */
export async function placeOf(name: string): Promise<Place | undefined> {
	const places = await allPlaces();
	const slug = slugOf(name).replace(/-city$/, '');
	return (
		places.find((place) => place.slug.toLowerCase() === name.toLowerCase()) ??
		places.find((place) => place.airports[0] && slugOf(place.airports[0].city) === slug)
	);
}

/** How well a place matches the typed text: 0 is best, undefined means no match. */
function distanceFrom(typed: string, place: Place) {
	const title = slugOf(place.title);
	const [city = ''] = slugOf(place.subtitle.replace(/,.*/, '')).split(',');
	if (place.slug.toLowerCase() === typed) return 0;
	if (place.code && city === typed) return 1;
	if (title === typed) return 1;
	if (title.startsWith(typed) || city.startsWith(typed)) return 2;
	const everything = `-${title}-${slugOf(place.subtitle)}`;
	return everything.includes(`-${typed}`) ? 3 : undefined;
}

export async function findPlaces(term: string, limit: number, withRegions: boolean) {
	const typed = slugOf(term.trim())
		.replace(/-$/, '')
		// A common name that the list of airports lacks.
		.replace(/^new-york-c(i(ty?)?)?(-ny)?$/, 'new-york');
	// All names are in Latin letters.
	if (!typed) return [];
	const found = (await allPlaces()).flatMap((place) => {
		const distance = distanceFrom(typed, place);
		return distance === undefined || (!place.code && !withRegions) ? [] : [{ place, distance }];
	});
	return found
		.sort((one, other) => one.distance - other.distance)
		.slice(0, limit)
		.map(({ place }) => place);
}
