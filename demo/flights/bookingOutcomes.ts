/** How a booking ends, by the last name on the card; any other name gets a ticket. The panel lists them. */
export const bookingOutcomes = {
	Pending: 'the ticket is still to come',
	Bank: 'the bank asks who pays',
	Warning: 'the airline warns first',
	Rise: 'the price has risen',
	Late: 'the flight has just been sold',
	Refused: 'the card is refused',
	Silent: 'nobody answers for a minute',
} as const;

export type BookingOutcome = keyof typeof bookingOutcomes;

export function outcomeFor(cardHolder: string): BookingOutcome | undefined {
	const lastName = cardHolder.trim().split(' ').at(-1)?.toLowerCase();
	const names = Object.keys(bookingOutcomes) as BookingOutcome[];
	return names.find((name) => name.toLowerCase() === lastName);
}
