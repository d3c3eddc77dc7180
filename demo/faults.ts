import type { Context } from 'hono';
import { Hono } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';

/** How an operation is to misbehave for one browser, so that tests side by side don't meet each other's faults. */
export interface Fault {
	/** A file under "/api/", for example "search.php", or "*" for all. */
	file: string;
	method?: string;
	/** Milliseconds before the answer. */
	delay?: number;
	/** The HTTP status in place of the answer. */
	status?: number;
	/** The body in place of the answer: "" is an empty one, "<" one that can't be read. */
	text?: string;
	/** Members laid over the answer, for example {"success": false, "message": "No"}. */
	reply?: Record<string, unknown>;
	/** How many requests it meets; all when absent. */
	times?: number;
}

const cookie = 'demo_faults';
const faultsByBrowser = new Map<string, Fault[]>();

const faultsOf = (context: Context) => faultsByBrowser.get(getCookie(context, cookie) ?? '') ?? [];

export function takeFault(context: Context, file: string): Fault | undefined {
	const faults = faultsOf(context);
	const fault = faults.find(
		(one) =>
			[file, '*'].includes(one.file) &&
			(one.method ?? context.req.method) === context.req.method &&
			one.times !== 0,
	);
	if (fault?.times) fault.times--;
	return fault;
}

export const faults = new Hono()
	.get('/', (context) => context.json(faultsOf(context)))
	.put('/', async (context) => {
		const browser = getCookie(context, cookie) ?? crypto.randomUUID();
		faultsByBrowser.set(browser, await context.req.json<Fault[]>());
		setCookie(context, cookie, browser, { path: '/', sameSite: 'Lax' });
		return context.body(null, 204);
	});
