/** A rental desk. At an airport it may have no address of its own. */
export interface RentalLocation {
	airport?: string | null;
	address?: string | null;
}

/** What a contract or a booking knows of a desk, and when the traveller is to be there. */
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

/** Where the desk is, on one line; undefined when nothing says so. */
export function getCarLocationAddress(location: RentalStop): string | undefined {
	const { airport, address, city, state, zip_code, country } = location;
	return (
		airport || [address, city, state, zip_code, country].filter(Boolean).join(', ') || undefined
	);
}

/** Whether the car goes back to the desk that it came from. Airport desks may have no address to tell by. */
export function isSameLocation(pickup: RentalStop, dropoff: RentalStop): boolean {
	if (pickup.address || dropoff.address) return pickup.address === dropoff.address;
	return getCarLocationAddress(pickup) === getCarLocationAddress(dropoff);
}
