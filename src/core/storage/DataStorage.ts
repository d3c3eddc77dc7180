import { unionBy } from '@/core/collections';
import { fastStore } from '@/platform/storage/fastStore';

type Hotel = { hotel_id: number | string };
/** Unix time in milliseconds. */
type Stored = { _timestamp: number };

const HOTELS = 'HOTELS';
const TEN_MINUTES = 10 * 60 * 1000;

/** Keeps the last parsed list, since a map reads its hotels at each move. */
let latest = { text: '[]', hotels: JSON.parse('[]') };

function parse(text = '[]') {
	if (latest.text !== text) latest = { text, hotels: JSON.parse(text) };
	return latest.hotels;
}

const isFresh = ({ _timestamp }: Stored) => _timestamp >= Date.now() - TEN_MINUTES;

/**
 * Data that is needed before the settings are loaded, or without waiting. The hotels of a search
 * keep their order. A stored hotel isn't replaced until it is pruned.
 */
export const DataStorage = {
	/** The language that the user chose; absent to use the device's. */
	getLanguage: () => fastStore.get('LANGUAGE'),
	setLanguage(language: string | null) {
		if (language === null) fastStore.remove('LANGUAGE');
		else fastStore.set('LANGUAGE', language);
	},

	getHotels<Item extends Hotel>(searchKey: string, includeExpired = false): (Item & Stored)[] {
		try {
			const stored: (Item & Stored)[] = parse(fastStore.get(HOTELS + searchKey));
			return stored.filter((hotel) => includeExpired || isFresh(hotel));
		} catch {
			return [];
		}
	},

	appendHotels<Item extends Hotel>(searchKey: string, hotels: readonly Item[]) {
		const _timestamp = Date.now();
		const added = hotels.map((hotel) => ({ ...hotel, _timestamp }));
		const held = DataStorage.getHotels<Item>(searchKey, true);
		DataStorage.setHotels(
			searchKey,
			unionBy(held, added, ({ hotel_id }) => hotel_id),
		);
	},

	setHotels(searchKey: string, entries: readonly (Hotel & Stored)[]) {
		if (entries.length === 0) return fastStore.remove(HOTELS + searchKey);
		try {
			fastStore.set(HOTELS + searchKey, JSON.stringify(entries));
		} catch {
			// The browser's store is full after some searches, and the settings need space in it too.
			for (const key of DataStorage.getAllHotelsKeys()) fastStore.remove(key);
		}
	},

	getAllHotelsKeys: () => fastStore.keys().filter((key) => key.startsWith(HOTELS)),

	pruneExpiredHotels() {
		for (const key of DataStorage.getAllHotelsKeys()) {
			const searchKey = key.slice(HOTELS.length);
			DataStorage.setHotels(searchKey, DataStorage.getHotels(searchKey));
		}
	},
};
