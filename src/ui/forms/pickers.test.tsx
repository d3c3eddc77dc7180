/*
 * These tests cover the pickers as browsers show them, as a combobox with options. They follow a
 * selection from the DOM event to the callback, and back from a new `value` to the listed rows.
 * The last one opens a picker through its ref instead of a press.
 */
import { fireEvent, render, screen, within } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';
import type { SelectionListHandle } from '@/platform/contracts/SelectionList';
import { SelectionList } from '@/platform/views/SelectionList';
import { CountryPicker } from './CountryPicker';
import { PickerField } from './PickerField';

/**
 * Reads the rows in the order in which they are listed, so the tests can check order and number
 * together.
 */
const texts = () => screen.getAllByRole('option').map(({ textContent }) => textContent);

test('the first row of a list can be selected, which removes the empty row before it', () => {
	const onChange = jest.fn();
	const list = (value?: string) => (
		<SelectionList
			isDark={false}
			isWheel={false}
			label="State"
			onChange={onChange}
			rows={[
				{ value: 'AL', label: 'ALABAMA' },
				{ value: 'AK', label: 'ALASKA' },
			]}
			value={value}
		/>
	);
	const { rerender } = render(list());
	const field = screen.getByRole('combobox', { name: 'State' });
	expect(field).toHaveProperty('value', '');
	// Choosing the empty row is no choice and must not reach `onChange`.
	fireEvent.change(field, { target: { value: '' } });
	expect(onChange).not.toHaveBeenCalled();
	fireEvent.change(field, { target: { value: 'AL' } });
	expect(onChange).toHaveBeenCalledWith('AL');
	rerender(list('AL'));
	expect(texts()).toEqual(['ALABAMA', 'ALASKA']);
	// A value that matches no row, here `Bavaria` among two American states, must show as empty
	// and not as the first row.
	rerender(list('Bavaria'));
	expect(field).toHaveProperty('value', '');
});

test('the top countries are listed above the others, with a separator', () => {
	const onChange = jest.fn();
	render(
		<CountryPicker
			country="GB"
			label="Country"
			onCountryChange={onChange}
			topCountries={['GB', 'US', 'CA']}
		>
			{null}
		</CountryPicker>,
	);
	expect(texts().slice(0, 5)).toEqual([
		'United Kingdom',
		'United States',
		'Canada',
		'──────────',
		'Afghanistan',
	]);
	// The separator counts as a row here.
	expect(texts()).toHaveLength(251);
	const field = screen.getByRole('combobox');
	// The separator's value is read from its option, so the test doesn't depend on how the picker
	// marks it.
	fireEvent.change(field, {
		target: { value: within(field).getByText('──────────').getAttribute('value') },
	});
	expect(onChange).not.toHaveBeenCalled();
});

test('a picker can be opened from code', () => {
	const field = createRef<SelectionListHandle>();
	const onOpen = jest.fn();
	render(
		<PickerField
			label="Gender"
			onOpen={onOpen}
			picker={(place) => <SelectionList {...place} onChange={jest.fn()} rows={[]} />}
			ref={field}
		>
			<Text>Female</Text>
		</PickerField>,
	);
	// Opening from code must have the same effects as a press: `onOpen` is called once and the
	// list gets the focus.
	field.current?.open();
	expect(onOpen).toHaveBeenCalledTimes(1);
	expect(document.activeElement).toBe(screen.getByRole('combobox', { name: 'Gender' }));
});
