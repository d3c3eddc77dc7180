/** Null as long as the device doesn't know. */
export type Connection = boolean | null;

export type Network = {
	isConnected(): Promise<Connection>;
	/** Calls the listener with the state as it is now and with every change. */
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
	/** Where the reply came from after all redirects. */
	readonly url: string;
	readonly headers: { get(name: string): string | null };
	text(): Promise<string>;
};

/**
 * Fails with "Network request failed", or with "Aborted" (name "AbortError") after the signal:
 * callers compare these texts. Cookies are kept over restarts and go to the page's own origin only.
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
	/** Shared by the app's requests and its web views. */
	set(origin: string, cookie: Cookie): Promise<void>;
};
