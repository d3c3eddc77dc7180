/*
 * Tests the billing address fields together with the hook that holds their logic. Owner stands in
 * for a checkout, open renders it, and pick plays the part of the search screen. The backend's
 * parsing of a picked address is mocked, so each test decides what the reply is and when it
 * arrives. Results are read from the reported updates and from the label of the address line.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { useState } from 'react';
import { Router } from '@/core/backend/Router';
import type { AddressComponents, BillingAddress } from '../../model/BillingAddress';
import type { AddressAutocompleteParams } from '../../routes';
import { Address } from './Address';
import { useBillingAddress } from './useBillingAddress';

const request = jest.spyOn(Router, 'requestJSON');

const toronto: AddressComponents = {
	line_1: '1 Bay St',
	city: 'Toronto',
	state: 'ON',
	zipcode: 'M5V 2T6',
	country: 'CA',
};
const place: BillingAddress = {
	formatted_address: '1 Bay St, Toronto, Canada',
	address_components: [{ types: ['locality'], short_name: 'Toronto' }],
};

const parsed = { success: true, address: toronto };

type Props = Parameters<typeof useBillingAddress>[0] & {
	onAddressAutocomplete: (params: AddressAutocompleteParams) => void;
};

/** Passes reported changes back, as the checkouts do. */
function Owner({ onUpdate, onAddressAutocomplete, ...given }: Props) {
	// The given address is only the starting value. After the first update, the reported one takes
	// its place, as an undefined part must also clear what was there.
	const [held, setHeld] = useState<Partial<Props>>(given);
	const billing = useBillingAddress({
		...held,
		onUpdate(address, addressComponents) {
			onUpdate(address, addressComponents);
			setHeld({ address, addressComponents });
		},
	});
	return <Address billing={billing} onAddressAutocomplete={onAddressAutocomplete} />;
}

function open(given: Partial<Props> = {}) {
	const onUpdate = jest.fn();
	const search = jest.fn<void, [AddressAutocompleteParams]>();
	render(<Owner {...given} onAddressAutocomplete={search} onUpdate={onUpdate} />);
	return {
		onUpdate,
		async pick(picked: BillingAddress) {
			fireEvent.click(screen.getByTestId('FlightsBook.payment.address'));
			// The search screen isn't rendered, so its callback is called directly, using the
			// parameters of the latest tap. The async act lets a reply that is already waiting be
			// applied before the test goes on.
			await act(async () => search.mock.lastCall?.[0].onSelectPlace.value(picked));
		},
	};
}

const expand = () => fireEvent.click(screen.getByTestId('FlightsBook.payment.expand'));
const line = () => screen.getByTestId('FlightsBook.payment.address').getAttribute('aria-label');
const field = (name: string) => screen.getByRole('textbox', { name });
const change = (element: HTMLElement, value: string) =>
	fireEvent.change(element, { target: { value } });

test('a picked place is split into its parts, and its country has a list of states', async () => {
	request.mockResolvedValueOnce(parsed);
	const { onUpdate, pick } = open();
	await pick(place);
	// A place with components is sent whole, as JSON; one that has only text is sent as that text,
	// as in the next test.
	expect(request.mock.calls[0]?.slice(0, 2)).toEqual([
		'GENERAL_PARSE_ADDRESS',
		{ address: JSON.stringify(place) },
	]);
	// The line is rebuilt from the parsed parts, so it gains the state and postcode that the
	// picked text lacked.
	const formatted_address = '1 Bay St, Toronto, ON, M5V 2T6, CA';
	expect(onUpdate).toHaveBeenLastCalledWith({ ...place, formatted_address }, toronto);
	expect(screen.getByRole('combobox', { name: 'Province' })).toHaveProperty('value', 'ON');

	// Other countries have other states.
	change(screen.getByRole('combobox', { name: 'Country' }), 'US');
	// Ontario means nothing in another country, so the state becomes null. The picked place's
	// components are dropped too, since they describe the old address.
	expect(onUpdate).toHaveBeenLastCalledWith(
		{ formatted_address: '1 Bay St, Toronto, M5V 2T6, US' },
		{ ...toronto, state: null, country: 'US' },
	);
	change(screen.getByRole('combobox', { name: 'State/Province' }), 'AL');
	expect(onUpdate.mock.lastCall?.[1]).toMatchObject({ state: 'AL', country: 'US' });
});

test.each<[string, () => Promise<object>]>([
	['can’t be read', async () => ({ success: false })],
	['has no parts', async () => ({ success: true, address: null })],
	['gets no reply', () => Promise.reject(new Error('Network request failed'))],
])('an address that %s stays as it was picked', async (_, answer) => {
	request.mockImplementationOnce(answer);
	const { onUpdate, pick } = open({
		address: { formatted_address: 'Old' },
		addressComponents: toronto,
	});
	await pick({ formatted_address: 'The old mill' });
	expect(request.mock.lastCall?.[1]).toEqual({ address: 'The old mill' });
	// The first update removes the parts of the old address at once, before the reply. The second
	// has empty parts, so that they can be filled in by hand.
	expect(onUpdate.mock.calls).toEqual([
		[{ formatted_address: 'The old mill' }, undefined],
		[{ formatted_address: 'The old mill' }, {}],
	]);
	expect(line()).toBe('Billing Address: The old mill');
	change(screen.getByRole('combobox', { name: 'Country' }), 'GB');
	// No street or city is known, so the country is added to the picked text instead of replacing
	// it.
	expect(line()).toBe('Billing Address: The old mill, GB');
	jest.mocked(console.warn).mockClear();
});

test('an empty search leaves the address as it is', async () => {
	const { onUpdate, pick } = open({ address: place, addressComponents: toronto });
	await pick({ formatted_address: ' ' });
	expect(onUpdate).not.toHaveBeenCalled();
	expect(line()).toBe(`Billing Address: ${place.formatted_address}`);
});

test('a late reply doesn’t replace a newer address', async () => {
	// Keeps the replies open, so that the test can deliver them in its own order.
	const answers: ((reply: object) => void)[] = [];
	request.mockImplementation(() => new Promise((resolve) => answers.push(resolve)));
	const { pick } = open();
	await pick(place);
	await pick({ formatted_address: 'The old mill' });
	// The reply for the first place arrives after the second was picked, and must not bring
	// Toronto back.
	await act(async () => answers[0]?.(parsed));
	expect(line()).toBe('Billing Address: The old mill');
	change(field('Street address'), 'Mill Lane');
	// This reply belongs to the latest pick, but the user has typed a street since then, which
	// counts as newer.
	await act(async () => answers[1]?.(parsed));
	expect(line()).toBe('Billing Address: Mill Lane');
});

test('blank parts are left out, and a state from outside stays free text', () => {
	// The list has codes such as ON, so the full name matches none of them, and a text field keeps
	// it visible.
	const { onUpdate } = open({ addressComponents: { ...toronto, state: 'Ontario' } });
	expand();
	change(field('State / Region'), ' ');
	// The space is reported as typed, but the line skips it rather than showing an empty part
	// between two commas.
	expect(onUpdate).toHaveBeenLastCalledWith(
		{ formatted_address: '1 Bay St, Toronto, M5V 2T6, CA' },
		{ ...toronto, state: ' ' },
	);
});
