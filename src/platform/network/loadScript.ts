import { pauseUntilReconnected } from './whenReconnected';

/** Milliseconds before each retry. */
const pauses = [500, 1_000, 2_000, 4_000];

/** Loads a part of the app when it is first needed, with retries in case the connection is down. */
export async function loadScript<Part>(load: () => Promise<Part>): Promise<Part> {
	for (const pause of pauses) {
		try {
			return await load();
		} catch {
			await pauseUntilReconnected(pause);
		}
	}
	return load();
}
