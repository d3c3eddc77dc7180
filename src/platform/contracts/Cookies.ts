export type Cookie = {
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
