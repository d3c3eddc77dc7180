/** A car search, as the car results take it and as the device remembers it. */
export type CarSearchParams = {
	initialPickupCityName: string;
	/** A place's slug, or latitude and longitude joined by ",". */
	initialPickupCitySlug: string;
	/** "YYYY-MM-DD" */
	initialPickupDate: string;
	/** "HH:mm" */
	initialPickupTime: string;
	initialDropoffCityName: string;
	initialDropoffCitySlug: string;
	initialDropoffDate: string;
	initialDropoffTime: string;
	/** Where the driver's licence was issued; links don't say. */
	initialCustCountryCode?: string;
};
