import type { Context } from 'hono';
import type { Fields } from './fields';
import type { Session } from './sessions';

export interface Call {
	fields: Fields;
	/** Absent when the request's cookie names no session that is still known. */
	session: Session | undefined;
	context: Context;
}

/** Answers one method of one file under "/api/": with a reply record, or with a response of its own. */
export type Operation = (call: Call) => object | Promise<object>;
