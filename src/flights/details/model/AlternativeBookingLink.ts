/** Where a trip that no partner sells can be found: the steps are worded by the type. */
export interface AlternativeBookingLink {
	/** "catch", "homepage", "checkout" or one that came later. */
	type: string;
	url: string[];
}
