import type { PositionRequest } from '@/platform/contracts/Position';

/** How long to wait for a position and how good it has to be. */
export const Options = {
	accurate: { timeout: 60_000, maximumAge: 0, enableHighAccuracy: true, distanceFilter: 0 },
	fast: { timeout: 3_000, maximumAge: 0, enableHighAccuracy: false, distanceFilter: 0 },
} as const satisfies Record<string, PositionRequest>;
