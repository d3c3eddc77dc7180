import type { Feature, MultiLineString } from 'geojson';

type Box = {
	readonly west: number;
	readonly south: number;
	readonly east: number;
	readonly north: number;
};

const linesAcross = 8;

/** Lines that give the eye a hold where the plain map shows nothing but land: a move stays visible. */
export function gridLines({ west, south, east, north }: Box): Feature<MultiLineString> {
	const step = 2 ** Math.floor(Math.log2((east - west) / linesAcross));
	const between = (from: number, to: number) => {
		const first = Math.ceil(from / step);
		const count = Math.max(0, Math.floor(to / step) - first + 1);
		return Array.from({ length: count }, (_, index) => (first + index) * step);
	};
	return {
		type: 'Feature',
		properties: {},
		geometry: {
			type: 'MultiLineString',
			coordinates: [
				...between(west, east).map((longitude) => [
					[longitude, south],
					[longitude, north],
				]),
				...between(south, north).map((latitude) => [
					[west, latitude],
					[east, latitude],
				]),
			],
		},
	};
}
