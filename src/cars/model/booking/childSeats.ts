import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { CarBookInfo } from './CarBookInfo';

/** The child seats that the app knows. */
export type ChildSeat = 'booster' | 'toddler' | 'infant';

/** How many of each kind are wanted. */
export type ChildSeats = { [Kind in ChildSeat]?: number };

const kinds: readonly ChildSeat[] = ['booster', 'toddler', 'infant'];

/** Of all kinds together. No car has room for more beside its driver. */
const limit = 3;

const texts = LocalizedStrings.cars.booking.specialRequests.subHeaders.childSeats;

const total = (seats: ChildSeats) => kinds.reduce((sum, kind) => sum + (seats[kind] ?? 0), 0);

export const canAddSeat = (seats: ChildSeats) => total(seats) < limit;

/** Any kind counts, also one that the app has no row for. */
export const hasChildSeats = ({ child_seats }: CarBookInfo['car']) =>
	Object.values(child_seats).some(({ available }) => available > 0);

/** The kinds that the rental company has, in its own words where it has some. */
export const offeredSeats = ({ child_seats }: CarBookInfo['car'], isMetric: boolean) =>
	kinds.flatMap((kind) => {
		const { available = 0, name, description } = child_seats[kind] ?? {};
		if (available <= 0) return [];
		return {
			kind,
			name: name ?? texts[kind].title,
			description: description ?? texts[kind].description(isMetric),
		};
	});

/** "Booster Seat × 2" */
export const wantedSeats = (seats: ChildSeats) =>
	(['booster', 'infant', 'toddler'] as const).flatMap((kind) =>
		seats[kind] ? texts[kind].summary(seats[kind]) : [],
	);
