/** The `type` of an entry of the user's bookings. */
export const BookingsType = { flight: 0, hotel: 1, car: 2 } as const;

export type BookingsType = (typeof BookingsType)[keyof typeof BookingsType];
