/** Hotels of the kind that the app sells. Nightly rates in US dollars; photos lie on the image server. */
export const sampleHotels = [
	{
		name: 'The Palazzo Resort Hotel Casino',
		rating: 9,
		photo: '/img/tarv-flights/hotel-1.jpg',
		price: { ridevadir_low_rate: 159, tarvolin_new_rate: 102 },
	},
	{
		name: 'Hotel Splendide Royal',
		rating: 9.1,
		photo: '/img/tarv-flights/hotel-2.jpg',
		price: { ridevadir_low_rate: 283, tarvolin_new_rate: 174 },
	},
	{
		name: 'Inter-continental Paris Le Grand',
		rating: 8.9,
		photo: '/img/tarv-flights/hotel-3.jpg',
		price: { ridevadir_low_rate: 352, tarvolin_new_rate: 198 },
	},
	{
		name: 'Alvear Palace Hotel',
		rating: 9.4,
		photo: '/img/tarv-flights/hotel-4.jpg',
		price: { ridevadir_low_rate: 490, tarvolin_new_rate: 305 },
	},
	{
		name: 'Copacabana Palace Hotel',
		rating: 9.4,
		photo: '/img/tarv-flights/hotel-5.jpg',
		price: { ridevadir_low_rate: 407, tarvolin_new_rate: 289 },
	},
] as const;
