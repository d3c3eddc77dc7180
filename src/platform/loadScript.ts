/** Milliseconds before each further attempt. */
const pauses = [500, 1_000, 2_000, 4_000];

/** Browsers fetch a part of the app when it is first needed, and the connection may be gone just then. */
export async function loadScript<Part>(load: () => Promise<Part>): Promise<Part> {
	for (const pause of pauses) {
		try {
			return await load();
		} catch {
			await new Promise((resolve) => setTimeout(resolve, pause));
		}
	}
	return load();
}
