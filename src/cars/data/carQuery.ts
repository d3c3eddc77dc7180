/** Without a connection a request fails at once, with a word about it; nothing is asked for again by itself. */
export const carQuery = {
	networkMode: 'always',
	refetchOnWindowFocus: false,
	retry: false,
} as const;
