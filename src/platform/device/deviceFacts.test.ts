/*
 * Checks the first weekday, counted from 0 for Sunday, with the browser's own week data and
 * without it.
 */
import { simulatedDevice } from '../browser/simulatedDevice';
import { deviceFacts } from './deviceFacts';

/**
 * Kept from before the mock, which would otherwise call itself.
 */
const { Locale } = Intl;
afterEach(() => jest.restoreAllMocks());

test.each([
	['en-US', 0],
	['en-GB', 1],
	['en-AU', 1],
	['pt-BR', 0],
])('weeks in "%s" begin on day %i, also in Firefox, which doesn’t know it', (locale, day) => {
	simulatedDevice.set({ locale });
	expect(deviceFacts.firstWeekday).toBe(day);
	// These hide the prototype's members, so the list of countries decides: GB isn't in it, which
	// gives 1 % 7 = 1.
	const unknown = { weekInfo: { value: undefined }, getWeekInfo: { value: undefined } };
	jest
		.spyOn(Intl, 'Locale')
		.mockImplementation((tag) => Object.defineProperties(new Locale(tag), unknown));
	expect(deviceFacts.firstWeekday).toBe(day);
});
