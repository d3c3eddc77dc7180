/** A car search as route parameters and as stored on the device. */
export type CarSearchParams = {
	initialPickupCityName: string;
	/** The place's slug, or latitude and longitude joined by ",". */
	initialPickupCitySlug: string;
	/** "YYYY-MM-DD" */
	initialPickupDate: string;
	/** "HH:mm" */
	initialPickupTime: string;
	initialDropoffCityName: string;
	initialDropoffCitySlug: string;
	initialDropoffDate: string;
	initialDropoffTime: string;
	/** The country that issued the driver's licence. Links don't contain it. */
	initialCustCountryCode?: string;
};
