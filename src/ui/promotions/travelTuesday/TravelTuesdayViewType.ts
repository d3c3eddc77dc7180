/** Where the promotion is shown: in the row above the flights found, or while a booking is prepared. */
export type TravelTuesdayViewType = 'flights' | 'loading';
