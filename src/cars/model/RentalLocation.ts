/** A rental desk. At an airport it may have no address of its own. */
export interface RentalLocation {
	airport?: string | null;
	address?: string | null;
}

/** A rental desk in a contract or booking, with the time of pick-up or drop-off. */
export interface RentalStop extends RentalLocation {
	city?: string | null;
	state?: string | null;
	zip_code?: string | null;
	country?: string | null;
	/** "YYYY-MM-DD" */
	date?: string | null;
	/** "HH:mm" */
	time?: string | null;
}

/** The address of the desk on one line; empty if unknown. */
export const addressOfDesk = ({ address, city, state, zip_code, country }: RentalStop) =>
	[address, city, state, zip_code, country].filter(Boolean).join(', ');

/** The place of the desk on one line; undefined if unknown. */
export const getCarLocationAddress = (location: RentalStop): string | undefined =>
	location.airport || addressOfDesk(location) || undefined;

const placeNames = ['airport', 'city', 'state', 'country'] as const;

/** Whether the car is returned to the desk of its pick-up. Airport desks may have no address. */
export function isSameLocation(pickup: RentalStop, dropoff: RentalStop): boolean {
	// Desks in two cities may have the same address text, such as "Terminal 1".
	const isElsewhere = placeNames.some(
		(name) => pickup[name] && dropoff[name] && pickup[name] !== dropoff[name],
	);
	if (isElsewhere) return false;
	if (pickup.address || dropoff.address) return pickup.address === dropoff.address;
	return getCarLocationAddress(pickup) === getCarLocationAddress(dropoff);
}
