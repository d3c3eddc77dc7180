/** Null while unknown. */
export type Connection = boolean | null;

export type Network = {
	isConnected(): Promise<Connection>;
	/** Calls the listener with the current state and after every change. */
	subscribe(listener: (connected: Connection) => void): () => void;
};

export type HttpRequest = {
	readonly method: string;
	readonly headers: Readonly<Record<string, string>>;
	readonly body?: string;
	readonly signal?: AbortSignal;
};

export type HttpReply = {
	readonly status: number;
	readonly statusText: string;
	/** The final address after all redirects. */
	readonly url: string;
	readonly headers: { get(name: string): string | null };
	text(): Promise<string>;
};

/**
 * Rejects with "Network request failed", or with "Aborted" (name "AbortError") after a
 * cancellation: callers compare these texts. Cookies survive a restart and are only sent to the
 * page's own origin.
 */
export type Http = {
	send(url: string, request: HttpRequest): Promise<HttpReply>;
};

type Cookie = {
	readonly name: string;
	readonly value: string;
	readonly domain: string;
	readonly path: string;
	/** "YYYY-MM-DD" */
	readonly expires: string;
};

export type Cookies = {
	/** Sets a cookie for the app's requests and its web views. */
	set(origin: string, cookie: Cookie): Promise<void>;
};
