export type HotelResultsRoutes = {
	HotelsList:
		| {
				initialCityID?: number;
				initialCityName?: string;
				initialCheckinDate?: string;
				initialCheckoutDate?: string;
				adults?: number;
				children?: number;
				rooms?: number;
		  }
		| undefined;
};
