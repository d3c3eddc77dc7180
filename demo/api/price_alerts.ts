/*
 * Lists the session's alerts with a city name for each airport code, or the code itself if the
 * airport is unknown.
 */
import { airportsByCode } from '../data/airports';
import type { Operation } from '../Operation';

export const GET: Operation = async ({ session }) => {
	const alerts = session?.alerts ?? [];
	const byCode = await airportsByCode();
	const codes = alerts.flatMap(({ src, dst }) => [src, dst]);
	return {
		success: true,
		alerts,
		airports: Object.fromEntries(codes.map((code) => [code, byCode.get(code)?.city ?? code])),
	};
};
