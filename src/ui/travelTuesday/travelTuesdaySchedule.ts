import { Config } from '@/core/config/Config';
import { DateFormatter } from '@/core/dates/DateFormatter';
import { dayjs } from '@/core/dates/dayjs';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { isNumber, setting } from '@/core/storage/setting';

export type TravelTuesdayPromoState = 'inactive' | 'countdown' | 'active' | 'last_chance';

/** Milliseconds to add to the promotion's clock, to test it at other times of the year. */
const testOffset = setting('travel_tuesday_test_offset', isNumber);

/** The Tuesday after the fourth Thursday of November, at midnight. */
export function travelTuesdayOf(year: number) {
	const november = dayjs(new Date(year, 10, 1));
	const firstThursday = november.add((11 - november.day()) % 7, 'day');
	return firstThursday.add(3, 'week').add(5, 'day');
}

/** When the promotion code is revealed, regardless of the dates from the backend. */
export const getCountdownEndDate = () => travelTuesdayOf(dayjs().year());

export function getTravelTuesdayPromoState(now = Date.now()): TravelTuesdayPromoState {
	const time = dayjs(now + testOffset.get(0));
	const tuesday = getCountdownEndDate();
	const start = dateOf(LocalDataStorage.getTravelTuesdayStart()) ?? tuesday;
	const end = (dateOf(LocalDataStorage.getTravelTuesdayEnd()) ?? tuesday.add(5, 'day')).endOf(
		'day',
	);

	if (time.isBefore(start.subtract(6, 'day')) || time.isAfter(end)) return 'inactive';
	if (time.isBefore(tuesday)) return 'countdown';
	return time.isBefore(end.subtract(24, 'hour')) ? 'active' : 'last_chance';
}

export function shouldShowTravelTuesdayPromo(now?: number) {
	const isEnabled =
		LocalDataStorage.getTravelTuesdayPromoEnabled() ??
		Config.getBooleanValue('isTravelTuesdayPromoEnabled');
	return isEnabled && getTravelTuesdayPromoState(now) !== 'inactive';
}

/**
 * The offer opens automatically once a day. This uses the real date, not the promotion's test
 * clock.
 */
export const shouldShowOverlayToday = (now?: number) =>
	shouldShowTravelTuesdayPromo(now) &&
	LocalDataStorage.getTravelTuesdayOverlayLastShown() !== DateFormatter.dateNowApiFormat();

export const markOverlayShownToday = () =>
	LocalDataStorage.setTravelTuesdayOverlayLastShown(DateFormatter.dateNowApiFormat());

function dateOf(day: string | undefined) {
	const date = day ? dayjs(day) : undefined;
	return date?.isValid() ? date : undefined;
}
