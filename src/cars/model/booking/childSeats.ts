import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { CarBookInfo } from './CarBookInfo';

/** The types of child seats that can be booked in the app. */
export type ChildSeat = 'booster' | 'toddler' | 'infant';

/** The number of seats of each type. */
export type ChildSeats = { [Kind in ChildSeat]?: number };

const kinds: readonly ChildSeat[] = ['booster', 'toddler', 'infant'];

/** The limit for all types together: a car has no more room beside its driver. */
const limit = 3;

const texts = LocalizedStrings.cars.booking.specialRequests.subHeaders.childSeats;

const total = (seats: ChildSeats) => kinds.reduce((sum, kind) => sum + (seats[kind] ?? 0), 0);

export const canAddSeat = (seats: ChildSeats) => total(seats) < limit;

/** True for any type, even if the app doesn't offer it. */
export const hasChildSeats = ({ child_seats }: CarBookInfo['car']) =>
	Object.values(child_seats).some(({ available }) => available > 0);

/** The types that the rental company offers, with its own descriptions if it has any. */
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
