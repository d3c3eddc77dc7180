/**
 * Supplies raw contracts and reviews for tests, with amounts as texts; `changes` come last and
 * replace whole top-level fields.
 */
const stop = (date: string, time: string) => ({
	address: '1 Mill Lane',
	city: 'Boston',
	date,
	time,
});

/** A contract as the backend sends it: seven days at $30. */
export const sampleContract = (changes: object = {}) => ({
	book_token: 'book',
	car: { description: 'Yaris', child_seats: { booster: { available: 2 } } },
	company: { name: 'Kestrel' },
	pickup: stop('2030-03-08', '10:00'),
	dropoff: stop('2030-03-15', '10:00'),
	price: { total: '231.00', cc_required: true, days: 7, rate: '30.00', fees: '21.00' },
	...changes,
});

/**
 * Builds on the unchanged contract, so `changes` can also replace the fields taken from it.
 */
export const sampleReview = (changes: object = {}) => ({
	...sampleContract(),
	status: 'CONFIRMED',
	driver: { first_name: 'Ada', last_name: 'Lovelace' },
	...changes,
});
