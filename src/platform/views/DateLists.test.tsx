/*
 * Picks dates part by part, as a person would, and checks that the order of picking doesn't spoil
 * the result.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { DateLists } from './DateLists';

const latest = Date.parse('2009-01-02T15:00Z');

function Birthday() {
	const [value, setValue] = useState(latest);
	return (
		<>
			<DateLists
				earliest={Date.parse('1907-01-02T15:00Z')}
				label="Birthday"
				latest={latest}
				onChange={setValue}
				value={value}
			/>
			<output>{new Date(value).toISOString().slice(0, 10)}</output>
		</>
	);
}

// In the last case, 3 January 2009 lies past the limit, so the year steps back to 2008.
test.each([
	['1990-05-04', { day: 4, month: 4, year: 1990 }],
	['1990-05-04', { month: 4, day: 4, year: 1990 }],
	['1996-02-29', { day: 29, month: 1, year: 1996 }],
	['1907-01-02', { year: 1907, month: 0, day: 2 }],
	// The day after the latest one.
	['2008-01-03', { year: 2009, month: 0, day: 3 }],
])('%s can be picked in the order of %j', (date, parts) => {
	render(<Birthday />);
	// Entries come in the order they are written, which is the order of picking.
	for (const [part, value] of Object.entries(parts)) {
		fireEvent.change(screen.getByLabelText(`Birthday: ${part}`), { target: { value } });
	}
	// An output element has the role "status".
	expect(screen.getByRole('status').textContent).toBe(date);
});
