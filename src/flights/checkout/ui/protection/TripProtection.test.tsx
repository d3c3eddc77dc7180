/*
 * Tests the trip's add-ons through the component that combines them, with the insurer's page in a
 * real iframe. Helpers imitate messages from that page, and fake timers control how long it stays
 * silent. For the insurer's page the order is to draw, wait for the load and then post. The
 * remaining tests press the baggage options and read the rewards text.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { Dimensions } from 'react-native';
import { IsStepOpenContext } from '@/booking/ui/steps/CollapseSection';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { TripProtection } from './TripProtection';

const quote = { status: { code: 'Success' }, locations: [{ output: '<p>Insurance</p>' }] };
const baggageProduct = {
	ProductPrice: 5.99,
	ProductCode: 'B',
	CurrencyCode: 'USD',
	BagCoverage: 1000,
};
/**
 * Shared by all tests here, so counts can carry over from one case to the next unless the mocks
 * are cleared.
 */
const reports = {
	onAnswerInsurance: jest.fn(),
	onAnswerBaggage: jest.fn(),
	onPageFailure: jest.fn(),
};

const props: ComponentProps<typeof TripProtection> = {
	credits: 0,
	isHiddenCity: false,
	passengers: 2,
	protection: { quote, baggageProduct, hasRefusedInsurance: false },
	...reports,
};

const draw = (changes: Partial<typeof props> = {}) =>
	render(<TripProtection {...props} {...changes} />).container;

const page = () => screen.getByTitle<HTMLIFrameElement>(/^Trip Protection/);

/**
 * The event names the frame's window as its source, as a message really posted by that page would.
 * The act call applies the resulting state updates before the next expectation.
 */
function post(message: object) {
	const { contentWindow: source } = page();
	act(() => {
		window.dispatchEvent(new MessageEvent('message', { source, data: message }));
	});
}

const say = (text: string) => post({ kind: 'message', text });

beforeEach(() => {
	jest.useFakeTimers();
	// A fixed window of 400 by 800 makes the height limit of the page predictable.
	jest
		.spyOn(Dimensions, 'get')
		.mockReturnValue({ width: 400, height: 800, scale: 1, fontScale: 1 });
});
afterEach(() => jest.useRealTimers());

/**
 * Call it directly after drawing: the listener is added only now, and a load event that has
 * already passed would leave the promise pending.
 */
const load = () => act(() => new Promise((done) => page().addEventListener('load', done)));

test('the insurer’s page can only report an answer and a height', async () => {
	draw();
	await load();
	// None of these is an answer. The first isn't JSON, null becomes an empty object, "true" is a
	// string instead of a boolean, and noInput isn't read. The last one sets the height.
	for (const text of ['yes', 'null', '{"yesInput":"true"}', '{"noInput":true}', '{"height":420}']) {
		say(text);
	}
	expect(reports.onAnswerInsurance).not.toHaveBeenCalled();
	expect(page().parentElement?.style.height).toBe('420px');
	say('{"yesInput":false,"noInput":true}');
	expect(reports.onAnswerInsurance.mock.calls).toEqual([[false]]);

	const open = jest.spyOn(InAppBrowser, 'open').mockResolvedValue();
	// Only http and https addresses pass the check in the page's link handler, so one of the three
	// is opened.
	for (const url of ['javascript:alert()', 'about:blank', 'https://insurer.example/']) {
		post({ kind: 'link', url });
	}
	expect(open.mock.calls).toEqual([['https://insurer.example/']]);
});

test.each([
	['a touch', { isTouched: true, isOpen: true }, 1],
	['none', { isTouched: false, isOpen: true }, 0],
	['a touch elsewhere, while the step is closed', { isTouched: true, isOpen: false }, 0],
])('the page needs a touch to answer or open another page: after %s', async (_, now, times) => {
	// The property says whether the user is interacting with the page. It is set before drawing
	// and deleted at the end, so that later tests find the navigator without it.
	Object.assign(navigator, { userActivation: { isActive: now.isTouched } });
	const open = jest.spyOn(InAppBrowser, 'open').mockResolvedValue();
	// The counts are compared per row, so calls from earlier cases have to be dropped first.
	open.mockClear();
	reports.onAnswerInsurance.mockClear();
	render(
		<IsStepOpenContext value={now.isOpen}>
			<TripProtection {...props} />
		</IsStepOpenContext>,
	);
	await load();
	say('{"yesInput":true}');
	post({ kind: 'link', url: 'https://insurer.example/' });
	expect(reports.onAnswerInsurance).toHaveBeenCalledTimes(times);
	expect(open).toHaveBeenCalledTimes(times);
	Reflect.deleteProperty(navigator, 'userActivation');
});

test('the insurer’s page is at most three screens high', async () => {
	draw();
	await load();
	// The limit is 3 screens of 800, which gives 2400.
	say('{"height":60000}');
	expect(page().parentElement?.style.height).toBe('2400px');
});

test.each([
	['says something', 0],
	['says nothing', 1],
])('a page that %s for 3 seconds', async (does, failures) => {
	draw();
	await load();
	// A message needn't be readable to prove that the page is alive, so even this one prevents the
	// failure.
	if (does === 'says something') say('?');
	act(() => jest.advanceTimersByTime(3000));
	expect(reports.onPageFailure).toHaveBeenCalledTimes(failures);
});

test('the price of the baggage service is per passenger', () => {
	draw({ protection: { baggageProduct, hasRefusedInsurance: false } });
	// The label has the price for one and for both passengers: 2 × 5.99 = 11.98.
	fireEvent.click(screen.getByRole('radio', { name: /\$5\.99 per person \(\$11\.98 total\)/ }));
	fireEvent.click(screen.getByRole('radio', { name: /^No/ }));
	expect(reports.onAnswerBaggage.mock.calls).toEqual([[true], [false]]);
});

// Without credits and offers nothing at all is drawn, hence the empty text in the first row.
test.each([
	[0, /^$/],
	[12, /Earn \$12 in rewards/],
	[12.5, /Earn \$12\.50 in rewards/],
])('%d of rewards', (credits, text) => {
	expect(draw({ credits, protection: { hasRefusedInsurance: false } }).textContent).toMatch(text);
});
