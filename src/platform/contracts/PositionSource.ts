import type { Position, PositionRequest } from './Position';

export type PositionSource = {
	/** Fails with a `PositionError`. */
	getCurrent(request: PositionRequest): Promise<Position>;
	/** Android's location mode; always true elsewhere. */
	isHighAccuracyMode(): Promise<boolean>;
};
