import type { HotelSuggestion } from './HotelSuggestion';

/** A place where cars are rented out. */
export type CarSuggestion = { title: string; subtitle: string; _slug: string };

/** Where a car is picked up or handed back; the partner's site knows cities only. */
export type CarPlace = CarSuggestion | HotelSuggestion;

export const IsHotelSuggestion = (place: CarPlace): place is HotelSuggestion => 'objectID' in place;
