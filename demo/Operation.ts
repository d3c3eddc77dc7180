import type { Context } from 'hono';
import type { RequestMethod } from '@/core/backend/operations';
import type { Fields } from './fields';
import type { Session } from './sessions';

export interface Call {
	fields: Fields;
	/** Absent when the request's cookie names no session that is still known. */
	session: Session | undefined;
	context: Context;
}

/** Answers a request with a reply record, or with a response of its own. */
export type Operation = (call: Call) => object | Promise<object>;

/** What a subject answers, by the method and the file under "/api/". */
export type Operations = Readonly<Record<`${RequestMethod} ${string}.php`, Operation>>;
