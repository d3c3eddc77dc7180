import type { Context } from 'hono';
import { Hono } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';

/** Makes an operation misbehave for one browser only: parallel tests don't disturb each other. */
export interface Fault {
	/** A file under "/api/", for example "search.php", or "*" for all. */
	file: string;
	method?: string;
	/** Milliseconds before the reply. */
	delay?: number;
	/** HTTP status to reply with instead. */
	status?: number;
	/** Body to reply with instead: "" is an empty one, "<" is invalid JSON. */
	text?: string;
	/** Members that override those of the reply, such as {"success": false, "message": "No"}. */
	reply?: Record<string, unknown>;
	/** The number of requests affected; all when absent. */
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
