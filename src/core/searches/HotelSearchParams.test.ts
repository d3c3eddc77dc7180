/*
 * Checks which dates win in `hotelSearchOf`: those of the link, those on the device or the
 * defaults.
 */
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { hotelRequestOf } from './HotelSearch';
import { hotelSearchOf } from './HotelSearchParams';

test('a search begins with the last one on the device, unless that lies in the past', () => {
	jest.useFakeTimers({ now: new Date('2030-05-10T12:00:00Z') });
	expect(hotelRequestOf(hotelSearchOf())).toEqual({
		city_id: 800049480,
		checkin: '2030-05-10',
		checkout: '2030-05-11',
		num_rooms: 1,
		num_adults: 2,
		num_children: 0,
	});
	LocalDataStorage.setSuggestionHotelsCheckinDate('2030-05-20');
	LocalDataStorage.setSuggestionHotelsCheckoutDate('2030-05-25');
	expect(hotelSearchOf()).toMatchObject({ checkin: '2030-05-20', checkout: '2030-05-25' });
	// A past check-in discards the stored check-out too, so the stay is tonight only.
	expect(hotelSearchOf({ initialCheckinDate: '2030-05-09' }).checkout).toBe('2030-05-11');
	// The stored check-out, 25 May, precedes this check-in, so one night is assumed.
	expect(hotelSearchOf({ initialCheckinDate: '2030-06-01' }).checkout).toBe('2030-06-02');
});
