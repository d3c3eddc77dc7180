/** A parameter that the address already has is replaced. */
export function urlWithParams(address: string, params: Record<string, string>) {
	const url = new URL(address);
	for (const [name, value] of Object.entries(params)) url.searchParams.set(name, value);
	return url.toString();
}
