/*
 * Checks finished texts as screens get them, by calling the functions in LocalizedStrings and
 * shortFormToNumber. No language is chosen here, so i18n stays at its default and the expected
 * texts are English. The cases concentrate on choices made in code: plural forms, units, digit
 * grouping, capitals and rounding.
 */
import { shortFormToNumber } from './Localization';
import { LocalizedStrings } from './LocalizedStrings';

const { cars, dashboard, flights, hotel, suggestions, tarvguesser } = LocalizedStrings;
const { childSeats } = cars.booking.specialRequests.subHeaders;

// The calls run while the table is built, before the first test starts, so one that throws stops
// the whole file. The city ID goes through String because such an entry may be a number or a text.
test.each([
	[flights.numberOfStops(0), 'nonstop'],
	[flights.numberOfTravelers(0), '0 travelers'],
	[flights.numberOfTravelers(1), '1 traveler'],
	[flights.numberOfTravelers(12345), '12,345 travelers'],
	[hotel.priceBreakdown.numRooms(1), ''],
	[hotel.priceBreakdown.numRooms(3), ' × 3 rooms'],
	[hotel.showMoreAmenities(12), 'Show all 12 amenities'],
	[dashboard.topSavings.leadTime('1'), '1 day (lead time)'],
	[dashboard.topSavings.distance('900'), '900 miles'],
	[dashboard.topSavings.distance('900', true), '900 km'],
	[childSeats.booster.description(false), 'For children weighing 40 to 80 lbs'],
	[childSeats.booster.description(true), 'For children weighing 18 to 36 kgs'],
	[tarvguesser.dashboard.play_line_2('100 euro'), 'WIN 100 EURO TO GET AWAY'],
	[String(suggestions.defaultCityID), '800049480'],
])('writes "%s"', (text, expected) => {
	// toBe compares exactly, so the leading space in " × 3 rooms" counts too.
	expect(text).toBe(expected);
});

// The values sit at the edges of the units. 1999 / 100 is 19.99, which is cut to 19 tenths and
// gives "1.9k". 999,999 stays at "999.9k" instead of becoming "1M". 999.6 is below the first unit,
// so it is rounded normally to "1000" with no suffix. -1500 is less than every unit's start and is
// written in full.
test.each([
	[999.6, '1000'],
	[1999, '1.9k'],
	[2000, '2k'],
	[999_999, '999.9k'],
	[1_234_567, '1.2M'],
	[999_999_999, '999.9M'],
	[2_500_000_000, '2.5B'],
	[-1500, '-1500'],
])('shortens %d to %s', (value, expected) => {
	expect(shortFormToNumber(value)).toBe(expected);
});
