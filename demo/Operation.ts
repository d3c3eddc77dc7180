import type { Context } from 'hono';
import type { RequestMethod } from '@/core/backend/operations';
import type { Fields } from './fields';
import type { Session } from './sessions';

export interface Call {
	fields: Fields;
	/** Absent when the request's cookie names no known session. */
	session: Session | undefined;
	context: Context;
}

/** Answers a request with a reply record, or with a whole `Response`. */
export type Operation = (call: Call) => object | Promise<object>;

/** The operations of one subject, by method and file under "/api/". */
export type Operations = Readonly<Record<`${RequestMethod} ${string}.php`, Operation>>;
