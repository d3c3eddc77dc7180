export type BookingRoutes = {
	AddressAutocomplete: undefined;
};
