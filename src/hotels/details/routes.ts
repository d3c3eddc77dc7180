export type HotelDetailsRoutes = {
	HotelDetails: {
		hotelId: number;
		hotelName: string;
		checkin: string;
		checkout: string;
		adults?: number;
		children?: number;
		rooms?: number;
	};
	RoomDetails: undefined;
};

export type HotelBookRoutes = {
	HotelsBook: undefined;
};

export type HotelModalRoutes = {
	Map: undefined;
	HotelBookConfirmation: { booking_id?: string; email?: string } | undefined;
};

/** Transparent routes above everything. */
export type HotelOverlayRoutes = {
	PhotoGallery: undefined;
};
