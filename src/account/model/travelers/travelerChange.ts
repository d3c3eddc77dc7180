/*
 * Computes the list of travellers to show while a change is being sent, and the list to show if it
 * fails. Both functions return sorted copies and leave their arguments untouched, so a caller can
 * keep the earlier list for the undo.
 */
import isEqual from 'fast-deep-equal';
import type { SavedTravelers } from '@/booking/model/savedTravelers';
import { type Traveler, travelersSorting } from '@/booking/model/Traveler';

export type TravelerChange =
	| { type: 'add'; traveler: Traveler }
	| { type: 'edit'; traveler: Traveler; hash: string }
	| { type: 'delete'; hash: string };

/**
 * `sort` reorders its array in place, hence the copy.
 */
const withTravelers = (saved: SavedTravelers, travelers: Traveler[]): SavedTravelers => ({
	...saved,
	travelers: [...travelers].sort(travelersSorting),
});

/** Drops the hash: the backend will assign a new one. */
const asSent = ({ hash, ...traveler }: Traveler): Traveler => traveler;

/** The travellers after the change. */
export function withTravelerChange(saved: SavedTravelers, change: TravelerChange): SavedTravelers {
	const { travelers } = saved;
	if (!travelers) return saved;
	switch (change.type) {
		case 'add':
			return withTravelers(saved, [...travelers, asSent(change.traveler)]);
		case 'edit':
			return withTravelers(
				saved,
				travelers.map((one) => (one.hash === change.hash ? asSent(change.traveler) : one)),
			);
		case 'delete':
			return withTravelers(
				saved,
				travelers.filter(({ hash }) => hash !== change.hash),
			);
	}
}

/** Reverts the change to one traveller. The others stay as they are now. */
export function withoutTravelerChange(
	now: SavedTravelers,
	change: TravelerChange,
	before: SavedTravelers,
): SavedTravelers {
	if (!now.travelers || !before.travelers) return now;
	const travelers = [...now.travelers];
	if (change.type !== 'delete') {
		const sent = asSent(change.traveler);
		// A sent traveller has no hash to look for, so all fields are compared. If a refetch has
		// already brought the entry with a hash, nothing matches and nothing is removed.
		const place = travelers.findIndex((one) => isEqual(one, sent));
		if (place >= 0) travelers.splice(place, 1);
	}
	if (change.type !== 'add') {
		const isTheirs = ({ hash }: Traveler) => hash === change.hash;
		// Brings back the deleted traveller, or the one from before an edit. If the hash is
		// already in the list, adding it would create a duplicate.
		if (!travelers.some(isTheirs)) travelers.push(...before.travelers.filter(isTheirs));
	}
	return withTravelers(now, travelers);
}
