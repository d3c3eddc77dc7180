/*
 * Serves the street picture of a place under its code, with the name drawn on a road sign. The
 * handler looks up the place, gets its city picture and adds the sign to the SVG text.
 */
import { Hono } from 'hono';
import { cityPicture } from '../pictures/cityPicture';
import { places } from './places';

/** Centred, so that no screen crops it. */
const roadSign = (name: string) => `
	<path d="M256 330v97M384 330v97" stroke="#5d6b75" stroke-width="7"/>
	<rect x="215" y="270" width="210" height="66" rx="8" fill="#0f6b43" stroke="#fff" stroke-width="4"/>
	<text x="320" y="313" text-anchor="middle" font-family="Roboto, system-ui, sans-serif" font-weight="bold" font-size="28" fill="#fff">${name} ↑</text>`;

/** The picture of the street that players look for. */
export const streetPicture = new Hono().get('/:file', async (context) => {
	const place = places.find(({ code }) => context.req.param('file') === `${code}.jpg`);
	if (!place) return context.notFound();
	const picture = await cityPicture(place.code);
	// Inserted just before the closing tag, the sign is drawn last and lies on top.
	const drawing = (await picture.text()).replace('</svg>', `${roadSign(place.sign)}</svg>`);
	// Passed as the init, `picture` lends its status and headers to the new response.
	return new Response(drawing, picture);
});
