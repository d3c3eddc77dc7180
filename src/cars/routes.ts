import type { StoreApi } from 'zustand';
import type { CarSearchParams } from '@/core/searches/CarSearchParams';
import type { LiveParam } from '@/navigation/LiveParam';
import type { CarBookState } from './model/booking/CarBookState';

export type CarResultsRoutes = {
	CarsList: CarSearchParams;
};

export type CarBookRoutes = {
	CarsBook: CarsBookParams;
	CarsBookConfirmation: CarsBookConfirmationParams;
	BookingConditions: OpenBookingParams;
	TripDetails: TripDetailsParams;
};

/** Links only contain the token. */
export type CarsBookParams = {
	/** Identifies the offer. */
	contract_token: string;
	/** The country that issued the driver's licence. */
	cust_country_code?: string;
	/** Whether the offer is paid when booking. */
	isPrepaid?: boolean;
	/** The pick-up place, for the second line of the header. */
	subtitle?: string;
	/** The list that the offer was opened from, for analytics. `index` is its position there. */
	listItemId?: string;
	index?: number;
};

/** The backend finds a booking by its reference and email address. */
export type CarsBookConfirmationParams = {
	email: string;
	reference: string | number;
	subtitle?: string;
	/** Set right after booking. */
	isNew?: boolean;
};

/** Both screens show the contract of the booking below them. */
type OpenBookingParams = { booking: LiveParam<StoreApi<CarBookState>> };

type TripDetailsParams = OpenBookingParams & { subtitle: string };

export type CarOverlayRoutes = {
	CarMap: CarMapParams;
};

/** The coordinates in degrees, and the name of the place. */
export type CarMapParams = { lat: number; lng: number; title: string };
