/** The places of the daily game, in order. The picture shows the name on a road sign. */
export const places = [
	{ code: 'lis', sign: 'Lisboa', name: 'Lisbon, Portugal', lat: 38.7139, lng: -9.1394 },
	{ code: 'tyo', sign: 'Tokyo', name: 'Tokyo, Japan', lat: 35.6595, lng: 139.7005 },
	{ code: 'rio', sign: 'Rio', name: 'Rio de Janeiro, Brazil', lat: -22.9519, lng: -43.2105 },
	{ code: 'kef', sign: 'Reykjavík', name: 'Reykjavík, Iceland', lat: 64.142, lng: -21.9268 },
	{ code: 'cpt', sign: 'Kaapstad', name: 'Cape Town, South Africa', lat: -33.9036, lng: 18.4207 },
	{ code: 'nyc', sign: 'Manhattan', name: 'New York, United States', lat: 40.758, lng: -73.9855 },
	{ code: 'sin', sign: 'Singapura', name: 'Singapore', lat: 1.2839, lng: 103.8607 },
];

export type GamePlace = (typeof places)[number];

/** Satellite pictures are less detailed far from the equator. */
export const highestZoomAt = (lat: number) => (Math.abs(lat) > 60 ? 16 : 19);
