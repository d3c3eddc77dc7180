type Props = {
	/** When the first flight leaves, with its time zone. */
	departureDate: string;
};

/** How long it is until a departure that is near. */
export function DepartureNote(_: Props) {
	return null;
}
