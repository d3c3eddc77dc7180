import { createStore } from 'zustand/vanilla';
import type { HotelSearch } from '@/core/searches/HotelSearch';
import { type HotelsState, newHotels } from '../model/HotelsState';

/** One for each open results screen: its list, its map and its header share it. */
export const createHotelsStore = (search: HotelSearch, showMap?: boolean) =>
	createStore<HotelsState>(() => newHotels(search, showMap));

export type HotelsStore = ReturnType<typeof createHotelsStore>;
