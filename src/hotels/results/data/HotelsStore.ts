import { createStore } from 'zustand/vanilla';
import type { HotelSearch } from '@/core/searches/HotelSearch';
import { type HotelsState, newHotels } from '../model/HotelsState';

/** Each results screen has its own store, shared by its list, map and header. */
export const createHotelsStore = (search: HotelSearch, showMap?: boolean) =>
	createStore<HotelsState>(() => newHotels(search, showMap));

export type HotelsStore = ReturnType<typeof createHotelsStore>;
