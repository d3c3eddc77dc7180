import type { CarSuggestion } from './CarSuggestion';
import type { HotelSuggestion } from './HotelSuggestion';

/** Where a car is picked up or handed back; the partner's site knows cities only. */
export type CarPlace = CarSuggestion | HotelSuggestion;

export const IsHotelSuggestion = (place: CarPlace): place is HotelSuggestion => 'objectID' in place;
