import type { PricedHotel } from './PricedHotel';

/** A deal has a rate of our own. */
export const getHotelType = ({ rates }: PricedHotel) =>
	rates?.tarvolin_new_rate != null ? 'deal' : 'regular';
