/*
 * Starts the whole app once and opens its main screens by path, waiting on each for a text that
 * shows it has rendered. The screens share one running app, so state carries over from one path to
 * the next.
 */
import { startApp } from '@test/phoneApp';

const dates = '2030-05-01/2030-05-08';

test('the app starts on phones, and renders its main screens with the replies of the backend', async () => {
	const { open, find, close } = await startApp();
	for (const [path, wanted] of [
		['home', 'Winner for'],
		['search/flights', 'Search Flights'],
		['search/cars', 'Search Cars'],
		[`flights/NYC/${dates}`, 'Prices are not real-time.'],
		['flights/JFK/LAX/2030-05-01', '1 stop'],
		[`hotels/800049480/new-york-city/${dates}`, 'per night'],
		[`hotel/8000494800002/hotel-market-court/${dates}`, 'Guest Reviews'],
		['cars/new-york/nyc/2030-05-01/1000/new-york/nyc/2030-05-08/1000', 'Unlimited Mileage'],
		['me', 'CONFIRM PASSWORD'],
		['me/travelers', 'You currently have no saved travelers.'],
		['me/payments', 'Add a Credit Card'],
		['rewards', 'Rewards Program'],
		['login', 'Continue with Email'],
		['stories/BCN', 'New York to Barcelona'],
		['newsletters/pack-light', 'Ten days, one bag'],
		['tarvguesser', 'Play Now'],
	] as const) {
		// The next path is opened only after the text was found, so a failure points to one
		// screen.
		open(path);
		await find(wanted);
	}
	await close();
	// After a change to the packages, the first run compiles the whole app and React Native.
}, 300_000);
