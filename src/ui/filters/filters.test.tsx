/*
 * Renders the filter controls into a DOM and checks what they show and what they report through
 * their callbacks. The mocks never pass a reported value back, so each event works on the values
 * given at the last render.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { Checkboxes } from './Checkboxes';
import { SingleFilterRepresentation } from './SingleFilterRepresentation';
import { Slider, type SliderProps, TimeRange } from './Slider';
import { CheckboxesHeader, SliderHeader } from './sectionHeaders';

const dollars = (value: number) => `$${value}`;
const letters = (count: number) => [...'ABCDEFGHIJ'].slice(0, count);
const optionsOf = (keys: string[]) => Object.fromEntries(keys.map((key) => [key, true]));
/**
 * The query variant returns an empty list when there is no checkbox, which the case with zero rows
 * needs; `getAllByRole` would throw.
 */
const labels = () => screen.queryAllByRole('checkbox').map((row) => row.getAttribute('aria-label'));

// A scrollable list shows seven options in full but cuts eight down to seven, while one that isn't
// scrollable shows all eight. A single option gets no row unless `showAll` is set.
test.each([
	[8, {}, 8],
	[7, { scrollable: true }, 7],
	[8, { scrollable: true }, 7],
	[1, {}, 0],
	[1, { showAll: true }, 1],
])('%s options with %j show %s rows', (count, look, rows) => {
	const keys = letters(count);
	render(
		<Checkboxes getLabel={(key) => key} onChange={jest.fn()} options={optionsOf(keys)} {...look} />,
	);
	expect(labels()).toHaveLength(rows);
	// Only the shortened list has this link. After the press, the next check expects all eight
	// rows in their original order.
	if (rows === 7 && count === 8) fireEvent.click(screen.getByText('Show More'));
	if (count > 1) expect(labels()).toEqual(keys);
});

test('a row reports its new value; "only" and reset report every option, even those without a row', () => {
	const onChange = jest.fn();
	const options = { AA: true, DL: false, secret: true };
	render(
		<>
			<CheckboxesHeader
				defaultSelection
				label="Airlines"
				onChange={onChange}
				options={options}
				resetLabel="Select all"
			/>
			<Checkboxes
				getLabel={(key) => ({ AA: 'American', DL: 'Delta' })[key]}
				onChange={onChange}
				options={options}
				showSingleSelectionButton
			/>
		</>,
	);
	// `options` stays the same between the clicks, so Delta remains false and the reset link is
	// still there for the third one.
	fireEvent.click(screen.getByLabelText('American'));
	fireEvent.click(screen.getByLabelText('Delta: only'));
	fireEvent.click(screen.getByText('Select all'));
	// A row sends just its own key. The other two send the whole map, including `secret`, which
	// has no label and therefore no row.
	expect(onChange.mock.calls).toEqual([
		[{ AA: false }],
		[{ AA: false, DL: true, secret: false }],
		[{ AA: true, DL: true, secret: true }],
	]);
});

// Each case overrides a slider from 0 to 100 in steps of 10 with 20 to 95 selected. In the second,
// 95 + 10 passes the end and becomes 100. In the third, the new `value` replaces the whole range,
// so the missing upper end starts at 100 and moves to 90.
test.each<[string, Partial<SliderProps>, number, string, object]>([
	['the lower of two thumbs', {}, 0, 'ArrowRight', { lower: 30, upper: 95 }],
	[
		'a thumb at the other one',
		{ value: { lower: 95, upper: 95 } },
		1,
		'ArrowRight',
		{ lower: 95, upper: 100 },
	],
	['an upper bound', { thumbs: 'upper', value: { lower: 20 } }, 0, 'ArrowLeft', { upper: 90 }],
	['a lower bound', { thumbs: 'lower' }, 0, 'ArrowLeft', { lower: 10 }],
])('%s moves by a step', (_, look, thumb, key, reported) => {
	const onChange = jest.fn();
	render(
		<Slider
			boundToString={dollars}
			label="Price"
			max={100}
			min={0}
			onChange={onChange}
			step={10}
			value={{ lower: 20, upper: 95 }}
			{...look}
		/>,
	);
	// The lower thumb comes first in the DOM. Should the thumb be missing, the key goes to the
	// document, no slider hears it and the expectation fails.
	fireEvent.keyDown(screen.getAllByRole('slider')[thumb] ?? document, { key });
	expect(onChange).toHaveBeenCalledWith(reported);
});

test('a dragged thumb follows the finger in steps, up to the other thumb', () => {
	// Gives the slider a known track: 456 minus two margins of 28 is 400. This has to precede the
	// render, which takes the first track length from the window width.
	jest.spyOn(document.documentElement, 'clientWidth', 'get').mockReturnValue(456);
	window.dispatchEvent(new Event('resize'));
	const onChange = jest.fn();
	render(
		<Slider
			boundToString={dollars}
			label="Price"
			max={100}
			min={0}
			onChange={onChange}
			step={10}
			value={{ upper: 50 }}
		/>,
	);
	const [lower] = screen.getAllByRole('slider');
	const track = 400;
	if (!lower) throw new Error('No thumb');
	const touch = (pageX: number) => {
		const touches = [{ identifier: 0, pageX, pageY: 0, target: lower }];
		return { changedTouches: touches, touches };
	};
	fireEvent.touchStart(lower, touch(28));
	fireEvent.touchMove(lower, touch(28 + track * 0.31));
	fireEvent.touchMove(lower, touch(28 + track * 0.9));
	// An empty `touches` says that no finger is left on the screen.
	fireEvent.touchEnd(lower, { ...touch(28), touches: [] });
	// 0.31 of the track is 31, which rounds to the step 30. 0.9 would be 90, but the upper thumb
	// holds the lower one at 50.
	expect(onChange.mock.calls).toEqual([[{ lower: 30, upper: 50 }], [{ lower: 50, upper: 50 }]]);
});

test('a header shows the selected range or the link that resets it', () => {
	const onReset = jest.fn();
	const header = {
		boundToString: dollars,
		label: 'Price',
		max: 350,
		min: 0,
		onReset,
		resetLabel: 'Reset',
	};
	const { container, rerender } = render(
		<SliderHeader {...header} selectedRangeDisplayMode="header" value={{ lower: 50 }} />,
	);
	expect(container.textContent).toBe('Price$50 - $350');
	// Nothing is selected, so the range is the whole track and the link stays away despite its
	// label.
	rerender(<SliderHeader {...header} value={{}} />);
	expect(container.textContent).toBe('Price');
	rerender(<SliderHeader {...header} value={{ upper: 200 }} />);
	fireEvent.click(screen.getByText('Reset'));
	expect(onReset).toHaveBeenCalledWith({ lower: 0, upper: 350 });
	rerender(<SliderHeader {...header} max={0} value={{}} />);
	expect(container.textContent).toBe('');
});

test('the last step of the day ends a minute before midnight', () => {
	const onChange = jest.fn();
	const { container } = render(
		<TimeRange label="Take Off" onChange={onChange} value={{ lower: -30, upper: 1380 }} />,
	);
	// -30 is raised to 0, shown as 12:00a; 1380 is 23 hours, shown as 11:00p.
	expect(container.textContent).toBe('12:00a11:00p');
	fireEvent.keyDown(screen.getAllByRole('slider')[1] ?? document, { key: 'ArrowRight' });
	// A step of 60 from 1380 would give 1440, so the thumb stops at the track's end, 1439.
	expect(onChange).toHaveBeenCalledWith({ lower: 0, upper: 1439 });
});

test('a chip has its state in its test id, and a disabled one ignores taps', () => {
	const onPress = jest.fn();
	const onAllFiltersSelect = jest.fn();
	const chip = (item: { key: string; isSelected: boolean; disabled?: boolean }) => (
		<SingleFilterRepresentation
			item={{ text: item.key, ...item }}
			onAllFiltersSelect={onAllFiltersSelect}
			onPress={onPress}
		/>
	);
	render(
		<>
			{chip({ key: 'all', isSelected: true })}
			{chip({ key: 'stops', isSelected: false })}
			{chip({ key: 'airlines', isSelected: true, disabled: true })}
		</>,
	);
	fireEvent.click(screen.getByTestId('filter-all-selected'));
	fireEvent.click(screen.getByTestId('filter-stops-unselected'));
	fireEvent.click(screen.getByTestId('filter-airlines-selected-disabled'));
	// The chip for all filters has its own handler, so `onPress` hears only of `stops`.
	expect(onAllFiltersSelect).toHaveBeenCalledTimes(1);
	expect(onPress.mock.calls).toEqual([['stops']]);
});
