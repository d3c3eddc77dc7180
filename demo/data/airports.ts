import places from 'aircodes/data/airports.json';
import { getAirportsByType } from 'airport-data-js';
import { busiestAirports } from './busiestAirports';
import { remembered } from './remembered';
import { stateCodes } from './stateCodes';

export interface Airport {
	code: string;
	name: string;
	city: string;
	/** As short as travellers write it: "NY", "ON"; empty outside North America. */
	state: string;
	country: string;
	countryCode: string;
	continent: string;
	latitude: number;
	longitude: number;
	timeZone: string;
	/** Its place among the world's airports; 0 is the busiest. */
	rank: number;
}

/** The one package knows where airports lie, the other which city they serve. */
const servedCities = new Map(places.map((place) => [place.iata, place]));

const corrections: Record<string, string> = {
	'New York City': 'New York',
	'Arlington County (near Washington': 'Washington',
	'Baltimore–Washington metropolitan area': 'Baltimore',
	'Hebron (near Cincinnati/OH)': 'Cincinnati',
	'Denpasar (Bali)': 'Bali',
	'Lapu-Lapu': 'Cebu',
	'Plaine Magnien': 'Mauritius',
	Luqa: 'Malta',
	Dabolim: 'Goa',
	Taoyuan: 'Taipei',
};

/** "Dallas / Fort Worth" and "Santorini (Thira)" are no names that a traveller would type. */
const shortCityName = (name: string) => corrections[name] ?? name.replace(/ [/(].*$/, '');

const countryNames = new Intl.DisplayNames('en', { type: 'region' });

const ranks = new Map(busiestAirports.map((code, index) => [code, index]));

async function airportsOfSize(type: string, rankOfOthers: number): Promise<Airport[]> {
	const found = await getAirportsByType(type);
	return (
		found
			.filter((one) => String(one.scheduled_service) === 'TRUE' && servedCities.has(one.iata))
			// Whole cities are listed too: places.ts has its own.
			.filter((one) => !one.airport.includes('Metropolitan'))
			.map((one) => {
				const served = servedCities.get(one.iata);
				return {
					code: one.iata,
					name: one.airport.replace(/ - French$/, ''),
					city: shortCityName(served?.city ?? one.airport),
					state: stateCodes[served?.state ?? ''] ?? '',
					country: countryNames.of(one.country_code) ?? one.country_code,
					countryCode: one.country_code,
					continent: one.continent,
					latitude: Number(one.latitude),
					longitude: Number(one.longitude),
					timeZone: one.time,
					rank: ranks.get(one.iata) ?? rankOfOthers,
				};
			})
	);
}

/** All airports with scheduled flights by code, the busiest first. */
export const airportsByCode = remembered(
	() => '',
	async () => {
		const sizes = await Promise.all([
			airportsOfSize('large_airport', 1000),
			airportsOfSize('medium_airport', 2000),
		]);
		const all = sizes.flat().sort((one, other) => one.rank - other.rank);
		return new Map(all.map((airport) => [airport.code, airport]));
	},
);
