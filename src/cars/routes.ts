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

/** A link knows the token only. */
export type CarsBookParams = {
	/** Names the offer. */
	contract_token: string;
	/** Where the driver's licence was issued. */
	cust_country_code?: string;
	/** Whether the offer is paid when it is booked. */
	isPrepaid?: boolean;
	/** Where the car is picked up: the second line of the header. */
	subtitle?: string;
	/** What analytics call the list that the offer came from, and its place in it. */
	listItemId?: string;
	index?: number;
};

/** A booking is found by its reference together with the address that it was made with. */
export type CarsBookConfirmationParams = {
	email: string;
	reference: string | number;
	subtitle?: string;
	/** Just booked. */
	isNew?: boolean;
};

/** Both show the contract of the booking below them. */
type OpenBookingParams = { booking: LiveParam<StoreApi<CarBookState>> };

type TripDetailsParams = OpenBookingParams & { subtitle: string };

export type CarOverlayRoutes = {
	CarMap: CarMapParams;
};

/** Degrees, and the name of the place. */
export type CarMapParams = { lat: number; lng: number; title: string };
