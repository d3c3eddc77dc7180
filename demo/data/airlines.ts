/**
 * Holds a fixed table of airlines by their two-character codes, with the hubs, fare level and
 * range that describe each one's network. A small helper builds the rows, so that a row lists only
 * what differs from its defaults. The table is created once on import and shared by all who use
 * it; its types therefore forbid replacing an entry or changing a list of hubs. A code that isn't
 * in the table gives undefined at run time.
 */
export interface Airline {
	name: string;
	/** Airports where its passengers change planes. */
	hubs: readonly string[];
	/**
	 * Written as "#" and six hexadecimal digits in every row.
	 */
	color: string;
	/** Factor on the average fare. */
	price: number;
	/** Kilometres of its longest flight. */
	reach: number;
}

/**
 * The hubs are split at single spaces, so a doubled or trailing space would add an empty code.
 * Price and reach are positional: a row that limits the reach must give the price first. AA leaves
 * out both and gets 1 and 15500, while WN gets 0.92 and 4300.
 */
const airline = (name: string, hubs: string, color: string, price = 1, reach = 15500): Airline => ({
	name,
	hubs: hubs.split(' '),
	color,
	price,
	reach,
});

/**
 * The price multiplies a fare: where the average is 100, FR asks 55 and SQ 118. A hub doesn't
 * identify an airline, since several can share one, as BA and VS do with LHR. An airline with a
 * single hub still has a list, of one code. No key is a whole number, so going through the table
 * yields the airlines in the order written here.
 */
export const airlines: Readonly<Record<string, Airline>> = {
	AA: airline('American Airlines', 'DFW CLT MIA ORD PHL PHX', '#0b5cab'),
	DL: airline('Delta Air Lines', 'ATL DTW MSP SLC JFK SEA', '#b3132b', 1.08),
	UA: airline('United Airlines', 'ORD DEN IAH EWR SFO IAD', '#14428b', 1.02),
	WN: airline('Southwest Airlines', 'DAL MDW BWI DEN LAS PHX', '#e08a00', 0.92, 4300),
	B6: airline('JetBlue', 'JFK BOS FLL', '#0a3c8f', 0.93, 5800),
	AS: airline('Alaska Airlines', 'SEA PDX SFO ANC', '#0f4c6b', 0.98, 5200),
	NK: airline('Spirit Airlines', 'FLL LAS DTW', '#d6b400', 0.7, 4300),
	F9: airline('Frontier Airlines', 'DEN LAS MCO', '#1c7a4f', 0.68, 4300),
	HA: airline('Hawaiian Airlines', 'HNL', '#7b2a80', 1.04, 8300),
	AC: airline('Air Canada', 'YYZ YUL YVR', '#c8202f', 1.03),
	WS: airline('WestJet', 'YYC YYZ', '#00807d', 0.9, 7200),
	AM: airline('Aeromexico', 'MEX', '#163a70', 0.95, 9500),
	CM: airline('Copa Airlines', 'PTY', '#1555a0', 0.97, 6500),
	AV: airline('Avianca', 'BOG SAL', '#d8232a', 0.92),
	LA: airline('LATAM Airlines', 'SCL GRU LIM', '#3b1b88', 0.97),
	BA: airline('British Airways', 'LHR', '#1d3a7a', 1.12),
	VS: airline('Virgin Atlantic', 'LHR', '#c4122f', 1.08),
	EI: airline('Aer Lingus', 'DUB', '#0c7a63', 0.92, 8300),
	AF: airline('Air France', 'CDG', '#16306b', 1.09),
	KL: airline('KLM', 'AMS', '#0a9bd8', 1.05),
	LH: airline('Lufthansa', 'FRA MUC', '#0c2340', 1.12),
	LX: airline('SWISS', 'ZRH', '#d52b1e', 1.15),
	OS: airline('Austrian Airlines', 'VIE', '#c9252c', 1.05, 9500),
	IB: airline('Iberia', 'MAD', '#c4161c', 0.98),
	TP: airline('TAP Air Portugal', 'LIS', '#2f9e44', 0.88, 9500),
	AZ: airline('ITA Airways', 'FCO', '#0a4da2', 0.97),
	SK: airline('SAS', 'CPH ARN OSL', '#14286e', 0.98, 9500),
	AY: airline('Finnair', 'HEL', '#10266b', 1),
	LO: airline('LOT Polish Airlines', 'WAW', '#1a3f7a', 0.9),
	FI: airline('Icelandair', 'KEF', '#0b2a5b', 0.87, 7200),
	U2: airline('easyJet', 'LGW GVA MXP BER AMS', '#e8590c', 0.62, 4200),
	FR: airline('Ryanair', 'DUB STN BGY PMI MAD', '#143a84', 0.55, 4200),
	VY: airline('Vueling', 'BCN ORY FCO', '#c99700', 0.62, 4200),
	W6: airline('Wizz Air', 'BUD LTN WAW OTP', '#a21a6b', 0.56, 4500),
	TK: airline('Turkish Airlines', 'IST', '#c70a0c', 0.94),
	EK: airline('Emirates', 'DXB', '#b5121b', 1.12),
	QR: airline('Qatar Airways', 'DOH', '#5c0d33', 1.12),
	EY: airline('Etihad Airways', 'AUH', '#9c7a3c', 1.03),
	ET: airline('Ethiopian Airlines', 'ADD', '#147a3d', 0.86),
	AI: airline('Air India', 'DEL BOM', '#b01e3c', 0.87),
	SQ: airline('Singapore Airlines', 'SIN', '#1d3f72', 1.18),
	CX: airline('Cathay Pacific', 'HKG', '#0b6b62', 1.1),
	TG: airline('Thai Airways', 'BKK', '#5b2a86', 0.98),
	MH: airline('Malaysia Airlines', 'KUL', '#123d8f', 0.92),
	NH: airline('ANA', 'HND NRT', '#13448f', 1.15),
	JL: airline('Japan Airlines', 'HND NRT', '#c00d1e', 1.14),
	KE: airline('Korean Air', 'ICN', '#3a8fb7', 1.08),
	OZ: airline('Asiana Airlines', 'ICN', '#b4532a', 1.01),
	BR: airline('EVA Air', 'TPE', '#0f7a4a', 1.02),
	CA: airline('Air China', 'PEK', '#c4161c', 0.85),
	MU: airline('China Eastern Airlines', 'PVG', '#1c3f94', 0.83),
	CZ: airline('China Southern Airlines', 'CAN', '#1593c6', 0.83, 12500),
	QF: airline('Qantas', 'SYD MEL BNE', '#d4121a', 1.16),
	NZ: airline('Air New Zealand', 'AKL', '#1b1b1f', 1.12),
	MS: airline('EgyptAir', 'CAI', '#12315e', 0.84),
	AT: airline('Royal Air Maroc', 'CMN', '#b2182b', 0.85),
	KQ: airline('Kenya Airways', 'NBO', '#c4161c', 0.92),
	SA: airline('South African Airways', 'JNB', '#1b4f9c', 0.95),
};
