/*
 * Joins two packages by airport code into one map of airports with scheduled flights: one supplies
 * positions, time zones and continents, the other the city and state served. Tables built on
 * import shorten the names and supply the ranks. The map is made on first use and then remembered,
 * sorted by rank, and its order is part of the result. The distance function at the end needs none
 * of this, only two positions in degrees.
 */
import places from 'aircodes/data/airports.json';
import { getAirportsByType } from 'airport-data-js';
import { remembered } from './seeded';

export interface Airport {
	code: string;
	name: string;
	city: string;
	/** Abbreviated, such as "NY" or "ON"; empty outside North America. */
	state: string;
	country: string;
	countryCode: string;
	continent: string;
	latitude: number;
	longitude: number;
	timeZone: string;
	/** Rank among the world's airports by traffic; 0 is the busiest. */
	rank: number;
}

/** The world's busiest airports: suggested first, and shown by the "anywhere" search. */
export const busiestAirports =
	`ATL DXB DFW LHR HND DEN IST LAX ORD DEL CDG JFK ICN FRA AMS MAD SIN LAS MCO MIA CLT SEA PHX EWR SFO BKK BCN FCO HKG
	MUC BOM LGW IAH BOS MSP SYD DTW FLL MEX LGA PHL SLC DCA MEL IAD SAN BWI TPA AUS BNA MDW HNL DAL PDX CPH OSL ARN ZRH
	VIE LIS DUB MAN ORY PMI ATH HEL BRU MXP BER HAM DUS GVA NCE EDI OPO AGP ALC VLC SVQ PRG BUD WAW KRK OTP SOF ZAG SPU
	DBV KEF BGO NAP VCE BLQ PSA CTA PMO MLA LCA HER JTR RHO AYT SAW TLV AMM CAI HRG SSH CMN RAK TUN DOH AUH RUH JED KWI
	BAH MCT NBO ADD JNB CPT LOS ACC DSS ZNZ MRU SEZ NRT KIX FUK CTS OKA PVG PEK PKX CAN SZX CTU TPE MNL CEB SGN HAN DAD
	CGK DPS KUL PEN HKT CNX KTM CMB MLE BLR MAA CCU HYD GOI PNH REP VTE BNE PER ADL AKL CHC ZQN NAN PPT YYZ YVR YUL YYC
	YOW YHZ CUN GDL SJD PVR MTY PTY SJO LIR SAL GUA BZE HAV NAS MBJ SJU PUJ SDQ AUA CUR BGI ANU SXM BOG MDE CTG UIO LIM
	CUZ SCL EZE AEP GRU GIG BSB MVD ASU STL RDU MCI CLE IND PIT CVG CMH MSY SAT RSW JAX SJC OAK SNA BUR SMF ABQ OMA RIC
	BUF BDL MEM OKC SDF CHS SAV MYR PVD ALB BOI RNO TUS OGG KOA LIH ANC EYW PSP ASE JAC`
		.trim()
		.split(/\s+/);

/** States and provinces by the codes used in addresses. */
const stateCodes: Readonly<Record<string, string>> = Object.fromEntries(
	`AL Alabama,AK Alaska,AZ Arizona,AR Arkansas,CA California,CO Colorado,CT Connecticut,DE Delaware,FL Florida,GA Georgia,
	HI Hawaii,ID Idaho,IL Illinois,IN Indiana,IA Iowa,KS Kansas,KY Kentucky,LA Louisiana,ME Maine,MD Maryland,
	MA Massachusetts,MI Michigan,MN Minnesota,MS Mississippi,MO Missouri,MT Montana,NE Nebraska,NV Nevada,NH New Hampshire,
	NJ New Jersey,NM New Mexico,NY New York,NC North Carolina,ND North Dakota,OH Ohio,OK Oklahoma,OR Oregon,PA Pennsylvania,
	RI Rhode Island,SC South Carolina,SD South Dakota,TN Tennessee,TX Texas,UT Utah,VT Vermont,VA Virginia,WA Washington,
	WV West Virginia,WI Wisconsin,WY Wyoming,DC D.C.,AB Alberta,BC British Columbia,MB Manitoba,NB New Brunswick,
	NL Newfoundland and Labrador,NS Nova Scotia,ON Ontario,QC Quebec,SK Saskatchewan`
		.split(',')
		.map((entry) => [entry.trim().slice(3), entry.trim().slice(0, 2)]),
);

/** One package has the positions of airports, the other the cities they serve. */
const servedCities = new Map(places.map((place) => [place.iata, place]));

/**
 * Looked up by the full name, before anything is cut off. Needed where cutting would leave the
 * wrong name, such as "Denpasar" for Bali, or would change nothing, as with "Luqa".
 */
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

/** Travellers wouldn't type "Dallas / Fort Worth" or "Santorini (Thira)". */
const shortCityName = (name: string) => corrections[name] ?? name.replace(/ [/(].*$/, '');

/**
 * Turns a country code into its English name: "FR" becomes "France".
 */
const countryNames = new Intl.DisplayNames('en', { type: 'region' });

/**
 * The place in the list is the rank: ATL gets 0, DXB 1. Reordering the list therefore changes
 * every order that depends on ranks.
 */
const ranks = new Map(busiestAirports.map((code, index) => [code, index]));

/**
 * Airports outside the list of the busiest all get rankOfOthers. One that the other package lacks
 * is dropped, as its city would be unknown.
 */
async function airportsOfSize(type: string, rankOfOthers: number): Promise<Airport[]> {
	const found = await getAirportsByType(type);
	// The flag is compared as upper-case text, so a boolean true, which turns into "true", would
	// not pass.
	return (
		found
			.filter((one) => String(one.scheduled_service) === 'TRUE' && servedCities.has(one.iata))
			// Skip entries for whole cities: places.ts defines those itself.
			.filter((one) => !one.airport.includes('Metropolitan'))
			.map((one) => {
				// The filter above ensures that there is an entry, but the type of a Map's get
				// still allows undefined.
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
		// Both numbers lie beyond the last index of the busiest list, so listed airports come
		// first, then other large ones, then medium ones.
		const sizes = await Promise.all([
			airportsOfSize('large_airport', 1000),
			airportsOfSize('medium_airport', 2000),
		]);
		// Sorting is stable: airports of equal rank stay in the order in which the package gave
		// them.
		const all = sizes.flat().sort((one, other) => one.rank - other.rank);
		// A Map keeps the order of insertion, so its values run from the busiest on. The list of
		// cities relies on that.
		return new Map(all.map((airport) => [airport.code, airport]));
	},
);

/**
 * A point in degrees. An Airport has both members and can be passed as it is.
 */
export interface Position {
	latitude: number;
	longitude: number;
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres along the surface of the earth. */
export function distance(from: Position, to: Position) {
	// The haversine formula. Squaring removes the sign, so the distance is the same in both
	// directions.
	const north = Math.sin(radians(to.latitude - from.latitude) / 2) ** 2;
	const east = Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
	// Meridians converge towards the poles, so a difference in longitude counts for less there:
	// with both points at 60 degrees, this factor is 0.25.
	const cosines = Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude));
	// The arcsine gives half the angle between the points, hence the earth's diameter instead of
	// its radius. For 90 degrees along the equator, it is 12742 times π/4, about 10,008 km.
	return 12742 * Math.asin(Math.sqrt(north + cosines * east));
}
