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

/** 4: the device can't give positions at all, so that asking again is of no use. */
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
	/** Fails with a `PositionError`. */
	getCurrent(request: PositionRequest): Promise<Position>;
	/** Android's location mode; always true elsewhere. */
	isHighAccuracyMode(): Promise<boolean>;
};
