export type GeoPosition = {
	/** Degrees, as `lng`. */
	lat: number;
	lng: number;
	/** Metres. */
	accuracy: number;
	/** What was asked for, even where the device gave less. */
	enableHighAccuracy: boolean;
};
