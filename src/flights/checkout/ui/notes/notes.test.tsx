/*
 * Renders the checkout's notes for several airlines and compares their whole text, so a missing or
 * additional paragraph fails a row. It then checks that the contact lines open phone and mail
 * links, and when the departure note disappears. The table rows override fields of one base
 * airline and thus list just what differs from it.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { links } from '@/platform/links/links';
import type { AirlineBookingInfo } from '../../model/FlightBookDetails';
import { DepartureNote } from './DepartureNote';
import { Notes } from './Notes';

const airline: AirlineBookingInfo = {
	name: 'Polar Air',
	refund: 1,
	support_number: '+1 555',
	support_email: 'help@polar.example',
};

test.each<[string, Partial<AirlineBookingInfo>, string]>([
	[
		'24 hours',
		{},
		'Free CancellationThere’s no fee to cancel within 24 hours of booking.' +
			'Customer Support+1 555 (by Polar Air)help@polar.example',
	],
	[
		'until midnight, and support by the app itself',
		{ name: 'TarvPartner12', refund: 2 },
		'Free CancellationThere’s no fee to cancel until midnight',
	],
	[
		'no refund, no name and no letters',
		{ name: '', refund: 0, support_email: '' },
		'Non-refundableThis flight is non refundableCustomer Support+1 555',
	],
])('notes of an airline: %s', (_, changes, text) => {
	const { container } = render(<Notes airline={{ ...airline, ...changes }} steps={4} />);
	expect(container.textContent).toBe(
		`Great! Just 4 simple steps and you’ll be booking this flight with Tarvolin!${text}`,
	);
});

test('support can be called and written to', () => {
	// The mock rejects, as on a device that can't open the link, and both clicks must still reach
	// it in this order.
	const open = jest.spyOn(links, 'open').mockRejectedValue(new Error('No telephone'));
	render(<Notes airline={airline} steps={4} />);
	fireEvent.click(screen.getByText(/^\+1 555/));
	fireEvent.click(screen.getByRole('link'));
	expect(open.mock.calls).toEqual([['tel:+1 555'], ['mailto:help@polar.example']]);
});

// The note shows a number of days at 20.5 and is empty at 21.1. The pattern accepts any number, so
// the rounding isn't tested here.
test.each([
	[20.5, /^\d+ DAYS UNTIL DEPARTURE$/],
	[21.1, /^$/],
])('a departure in %d days', (days, text) => {
	const departure = new Date(Date.now() + days * 86_400_000).toISOString();
	expect(render(<DepartureNote departureDate={departure} />).container.textContent).toMatch(text);
});
