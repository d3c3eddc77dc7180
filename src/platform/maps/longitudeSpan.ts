type Span = readonly [west: number, east: number];

const spanOf = (longitudes: readonly number[]): Span => [
	Math.min(...longitudes),
	Math.max(...longitudes),
];

const widthOf = ([west, east]: Span) => east - west;

/**
 * The part of a map that shows all these longitudes. It only crosses the date line, with an eastern
 * edge above 180 degrees, if the places then fit on half of the world.
 */
export function longitudeSpan(longitudes: readonly number[]): Span {
	const usual = spanOf(longitudes);
	const across = spanOf(longitudes.map((one) => (one < 0 ? one + 360 : one)));
	return widthOf(across) < Math.min(180, widthOf(usual)) ? across : usual;
}
