export type CarResultsRoutes = {
	CarsList:
		| {
				initialPickupCityName?: string;
				initialPickupCitySlug?: string;
				initialPickupDate?: string;
				initialPickupTime?: string;
				initialDropoffCityName?: string;
				initialDropoffCitySlug?: string;
				initialDropoffDate?: string;
				initialDropoffTime?: string;
		  }
		| undefined;
};

export type CarBookRoutes = {
	CarsBook: { contract_token: string };
	CarsBookConfirmation: { email: string; reference: string };
	BookingConditions: undefined;
	TripDetails: undefined;
};

export type CarOverlayRoutes = {
	CarMap: { lat: number; lng: number; title: string };
};
