/*
 * Checks how pin placement copes with a map that answers late. The fake map holds back its
 * answers, so changes can be made in the middle of a pass.
 */
import type { Destination } from '@/flights/results/model/anywhere/Destination';
import { PinPlacement } from './PinPlacement';

const trip = (city: string, cost: number, longitude: number): Destination => ({
	city,
	cost,
	hidden_city: false,
	cityName: city,
	airportCodes: [],
	coordinate: { latitude: 0, longitude },
});

/** A map that uses longitudes as screen points, and answers when the test says so. */
function slowMap() {
	const questions: (() => void)[] = [];
	const placed: string[] = [];
	const placement = new PinPlacement(
		({ longitude }) =>
			new Promise((resolve, reject) => {
				// A negative longitude stands for a position the map can't give.
				questions.push(() =>
					longitude < 0 ? reject(new Error()) : resolve({ x: 500 + longitude, y: 500 }),
				);
			}),
		(cities) => placed.push([...cities].sort().join('')),
	);
	const show = (...trips: Destination[]) => placement.show(trips, { width: 1000, height: 1000 });
	const answer = async () => {
		// Takes the waiting questions out first; those of a following pass wait for the next
		// answer.
		for (const question of questions.splice(0)) question();
		// The next pass starts several promise steps after an answer.
		for (let turn = 0; turn < 5; turn++) await Promise.resolve();
	};
	return { placement, show, placed, questions, answer };
}

test('changes during a pass cause one more pass with the latest pins', async () => {
	const { placement, show, placed, questions, answer } = slowMap();
	show(trip('A', 1, 0));
	show(trip('A', 1, 0), trip('B', 2, 90));
	// A and B are 90 points apart, closer than the usual width of 100.
	placement.setSize('A', { width: 60, height: 40 });
	show(trip('A', 1, 0), trip('B', 2, 90), trip('C', 3, -1));
	expect(questions).toHaveLength(1);
	await answer();
	expect(questions).toHaveLength(3);
	await answer();
	// C was refused, so it has no price.
	expect(placed).toEqual(['A', 'AB']);

	placement.setSize('A', { width: 60, height: 40 });
	// The same size again starts no pass.
	expect(questions).toHaveLength(0);
});

test('a closed map gets no more updates', async () => {
	const { placement, show, placed, answer } = slowMap();
	show(trip('A', 1, 0));
	placement.close();
	await answer();
	expect(placed).toEqual([]);
});
