/**
 * Lets the app count in the phone's present time zone. Hermes, the JavaScript engine, remembers how
 * far some thirty periods are from UTC, and React Native doesn't tell it when the phone has
 * travelled. As many dates from other years replace them all. Hermes takes dates before 1970 and
 * after 2037 for others within these years.
 */
export function renewTimeZone(): void {
	for (let year = 1971; year <= 2036; year++) new Date(year, 0).getTimezoneOffset();
}
