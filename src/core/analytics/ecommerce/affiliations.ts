/** Who sells: ourselves, or the partner behind hotels and cars. */
export const AFFILIATE_TARVOLIN = 'Tarvolin';
export const AFFILIATE_RIDEVADIR = 'Ridevadir';
