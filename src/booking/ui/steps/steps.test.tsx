/*
 * Checks the checkout's steps, its frame, the last button and the trip banners through what a user
 * sees in the rendered output. The small Checkout component plays the owner: it holds the index of
 * the open step and passes it through stepAt to two sections, so pressing Continue or Change goes
 * through its state. The remaining tests render one component with given props and compare texts,
 * presses or the layout at several window widths.
 */
import { WithScreen } from '@test/renderScreen';
import { fireEvent, render, screen } from '@testing-library/react';
import { type ComponentProps, useState } from 'react';
import { Text, TextInput } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { stepAt } from '../../model/steps';
import { BookButton } from './BookButton';
import {
	CarBookingDetailsBanner,
	FlightsBookingDetailsBanner,
	HotelBookingDetailsBanner,
} from './BookingDetailsBanner';
import { CheckoutFrame } from './CheckoutFrame';
import { CollapseSection } from './CollapseSection';

/**
 * The order counts: travelers has index 0 and payment index 1, and openStep in Checkout is such an
 * index.
 */
const steps = ['travelers', 'payment'] as const;

/** A checkout whose first form reports its text when the field loses the focus. */
function Checkout() {
	const [openStep, setOpenStep] = useState(0);
	const [typed, setTyped] = useState('');
	const [name, setName] = useState('');
	// Both sections share these handlers. Continue goes from the open step to the one after it,
	// here from 0 to 1.
	const shared = { onChange: setOpenStep, onContinue: () => setOpenStep(openStep + 1) };
	return (
		<>
			<CollapseSection
				{...shared}
				{...stepAt(steps, 'travelers', openStep, true)}
				title="Travelers"
			>
				{openStep === 0 ? (
					<TextInput
						accessibilityLabel="Name"
						onBlur={() => setName(typed)}
						onChangeText={setTyped}
					/>
				) : (
					<Text>{name}</Text>
				)}
			</CollapseSection>
			<CollapseSection {...shared} {...stepAt(steps, 'payment', openStep, false)} title="Payment">
				<TextInput accessibilityLabel="Card" />
			</CollapseSection>
		</>
	);
}

/**
 * Gives null for a missing button where getByRole would throw, so a test can assert that it is
 * absent.
 */
const button = (name: string) => screen.queryByRole('button', { name });

test('a closed step keeps what was typed and can be opened again', async () => {
	render(<Checkout />);
	expect(screen.queryByRole('textbox', { name: 'Card' })).toBeNull();
	const field = screen.getByRole('textbox', { name: 'Name' });
	// The field needs the real focus. The name is copied from the typed text only on blur, and
	// fireEvent.click doesn't move the focus by itself, so the blur has to result from continuing.
	field.focus();
	fireEvent.change(field, { target: { value: 'Ada' } });
	fireEvent.click(screen.getByRole('button', { name: 'Continue' }));

	// findByRole keeps trying until the field is accessible, because the next step need not be
	// open right after the press.
	fireEvent.change(await screen.findByRole('textbox', { name: 'Card' }), {
		target: { value: '4242' },
	});
	// The closed step now renders the stored name instead of the field, so this fails if the step
	// closes without the blur having been handled.
	expect(screen.getByTestId('travelers').textContent).toContain('Ada');
	expect(button('Continue')).toBeNull();
	fireEvent.click(screen.getByRole('button', { name: 'Change' }));
	// Role queries skip hidden elements while label queries don't. Together the two lines show
	// that the closed step is hidden but still mounted, with its text intact.
	expect(screen.queryByRole('textbox', { name: 'Card' })).toBeNull();
	expect(screen.getByLabelText('Card')).toHaveProperty('value', '4242');
});

test('an incomplete step can’t be continued', () => {
	const onContinue = jest.fn();
	render(
		<CollapseSection
			{...stepAt(steps, 'travelers', 0, false)}
			onChange={jest.fn()}
			onContinue={onContinue}
			title="Travelers"
		>
			{null}
		</CollapseSection>,
	);
	// getByRole throws without a match, so the button has to be there even though pressing it does
	// nothing.
	fireEvent.click(screen.getByRole('button', { name: 'Continue' }));
	expect(onContinue).not.toHaveBeenCalled();
});

test('only wide windows of tablets have a column for the trip, and what was typed stays', () => {
	jest.replaceProperty(DeviceProfile, 'isPad', true);
	const width = jest.spyOn(document.documentElement, 'clientWidth', 'get');
	// There is no layout in the test's DOM, so the width is mocked, and the event makes the
	// listeners read it again.
	const resize = (points: number) => {
		width.mockReturnValue(points);
		fireEvent(window, new Event('resize'));
	};
	render(
		<CheckoutFrame trip={<Text>Trip</Text>}>
			<TextInput accessibilityLabel="Name" />
		</CheckoutFrame>,
		{ wrapper: WithScreen },
	);
	resize(1180);
	screen.getByText('Trip');
	resize(600);
	// Looks for the nearest ancestor with an inline flex basis, which is the column around the
	// trip. At 600 points it has to be 260 wide.
	const column = screen.getByText('Trip').closest('[style*="flex-basis"]');
	expect(column).toHaveProperty('style.flexBasis', '260px');
	fireEvent.change(screen.getByLabelText('Name'), { target: { value: 'Ada' } });
	// The device is still a tablet here, so the width alone removes the column. The name field has
	// no controlled value, so it would lose its text if the change of layout mounted it anew.
	resize(375);
	expect(screen.queryByText('Trip')).toBeNull();
	expect(screen.getByLabelText('Name')).toHaveProperty('value', 'Ada');
});

// Each row's props override the defaults below. With those, 12.5 × 1.35 = 16.875 is shown as
// 16.87, not 16.88, and a rate of 1 drops the sentence about the currency. The last row shows that
// affiliate mode wins over paying later and over the fee notice.
test.each<[string, Partial<ComponentProps<typeof BookButton>>]>([
	['Book now for CA$16.87This reservation will be processed in USD currency.', {}],
	[
		'Book now for CA$12.50** includes Tarvolin Benefits',
		{ currencyRate: 1, showServiceFeeNotice: true },
	],
	['Book & Pay Later', { isPayLater: true }],
	['Pay with my Rewards', { affiliateMode: true, isPayLater: true, showServiceFeeNotice: true }],
])('the last button says "%s"', (text, props) => {
	const { container } = render(
		<BookButton
			currencyCode="CAD"
			currencyRate={1.35}
			onPress={jest.fn()}
			price={12.5}
			{...props}
		/>,
	);
	expect(container.textContent).toBe(text);
});

/**
 * The drop-off place is left to the rows: the same place as the pickup is printed once, another
 * one gives "LAX - SFO".
 */
const car = {
	pickupDate: '2027-03-10',
	pickupTime: '10:00',
	dropoffDate: '2027-03-12',
	dropoffTime: '09:30',
	pickupLocation: 'LAX',
	onPress: jest.fn(),
};

test.each([
	[
		// It is still the 9th in New York when this flight leaves Tokyo.
		<FlightsBookingDetailsBanner
			dstCode="LAX"
			fromDate="2027-03-10T09:00:00+09:00"
			key=""
			onPress={jest.fn()}
			srcCode="HND"
			toDate="2027-03-17T23:30:00-08:00"
		/>,
		'Trip DetailsHND - LAX | Mar 10 - Mar 17View',
	],
	[
		<FlightsBookingDetailsBanner dstCode="LAX" key="" onPress={jest.fn()} srcCode="HND" />,
		'Trip DetailsHND - LAXView',
	],
	[
		<HotelBookingDetailsBanner
			buttonTitle="Hide"
			fromDate="2027-03-10"
			key=""
			onPress={jest.fn()}
			toDate="2027-03-12"
		/>,
		'Room InformationCheck in: Mar 10 | Check out: Mar 12Hide',
	],
	[
		<CarBookingDetailsBanner {...car} dropoffLocation="LAX" key="" />,
		'Trip DetailsLAX | Mar 10, 10:00 am - Mar 12, 9:30 amView',
	],
	[
		<CarBookingDetailsBanner {...car} dropoffLocation="SFO" key="" />,
		'Trip DetailsLAX - SFO | Mar 10, 10:00 am - Mar 12, 9:30 amView',
	],
])('a banner summarizes the trip %#', (banner, text) => {
	// Any run of whitespace counts as one space, since \s also matches the no-break spaces that
	// formatted times can contain.
	const { container } = render(banner);
	expect(container.textContent?.replace(/\s+/g, ' ')).toBe(text);
});
