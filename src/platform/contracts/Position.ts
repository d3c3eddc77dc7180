export type PositionRequest = {
	/** Milliseconds. */
	readonly timeout: number;
	/** Milliseconds. */
	readonly maximumAge: number;
	readonly enableHighAccuracy: boolean;
	/** Metres. */
	readonly distanceFilter: number;
};

export type Position = {
	readonly latitude: number;
	readonly longitude: number;
	/** Metres. */
	readonly accuracy: number;
};

/** Code 4 means that the device can't determine positions, so that asking again is useless. */
export class PositionError extends Error {
	override name = 'PositionError';

	constructor(
		readonly code: number,
		message: string,
	) {
		super(message);
	}
}

export type PositionSource = {
	/** Rejects with a `PositionError`. */
	getCurrent(request: PositionRequest): Promise<Position>;
	/** Android's location mode; always true elsewhere. */
	isHighAccuracyMode(): Promise<boolean>;
};
