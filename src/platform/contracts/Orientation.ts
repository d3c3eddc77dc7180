/**
 * Switches between a portrait lock and free rotation, finishing asynchronously.
 */
export type Orientation = {
	lock(to: 'portrait' | 'free'): Promise<void>;
};
