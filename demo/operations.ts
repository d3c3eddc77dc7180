/*
 * Answers the app's requests to addresses that end in `.php`. Method and file name pick an
 * operation from one map, which gets the fields, the session and Hono's context. Its result is
 * sent as JSON, unless it is a finished `Response` such as a redirect. A fault set for the file
 * can delay the request, replace the reply or change some of its fields.
 */
import { setTimeout as wait } from 'node:timers/promises';
import type { Context } from 'hono';
import { Hono } from 'hono';
import { accountOperations } from './account/operations';
import { bookingOperations } from './booking/operations';
import { carOperations } from './cars/operations';
import { takeFault } from './faults';
import { readFields } from './fields';
import { flightOperations } from './flights/operations';
import { gameOperations } from './game/operations';
import { generalOperations } from './general/operations';
import { homeOperations } from './home/operations';
import { hotelOperations } from './hotels/operations';
import { placeOperations } from './places/operations';
import { rewardsOperations } from './rewards/operations';
import { sessionOf } from './sessions';

/** New subjects are added here. */
const answers = new Map(
	[
		accountOperations,
		bookingOperations,
		carOperations,
		flightOperations,
		gameOperations,
		generalOperations,
		homeOperations,
		hotelOperations,
		placeOperations,
		rewardsOperations,
	].flatMap((operations) => Object.entries(operations)),
);

async function fieldsOf({ req }: Context) {
	const query = new URL(req.url).search.slice(1);
	// A POST may have fields in both its address and its body, so the two are joined into one
	// query. DELETE takes this path as well.
	return readFields(req.method === 'GET' ? query : `${query}&${await req.text()}`);
}

export const operations = new Hono().all('/:file{[a-z_]+\\.php}', async (context) => {
	const file = context.req.param('file');
	const fault = takeFault(context, file);
	// Find the session before the delay: the user may sign out meanwhile.
	const session = sessionOf(context);
	if (fault?.delay) await wait(fault.delay);
	if (fault?.status) return new Response('Told to fail.', { status: fault.status });
	// Compared with undefined because an empty text is a valid reply to ask for.
	if (fault?.text !== undefined) return context.text(fault.text);

	const operation = answers.get(`${context.req.method} ${file}`);
	if (!operation) return context.json({ success: false, message: `Unknown: ${file}` }, 404);
	const fields = await fieldsOf(context);
	const reply = await operation({ fields, session, context });
	// The fault's fields come last and so override those of the operation; without a fault, the
	// spread adds nothing.
	return reply instanceof Response ? reply : context.json({ ...reply, ...fault?.reply });
});
