/*
 * Runs the booking hooks of flights, hotels and cars through the same tests of what happens when a
 * booking might be sent twice. Small screens offer just a "Book" button, which tap presses. The
 * mocked Router.requestJSON logs each request in sent and takes the replies to bookings from
 * answers, so a test fills answers in sending order before its first tap. The last group covers
 * hotels alone, where a payment must not pass from one user to the next.
 */
import { cache, openScreen, renderScreen } from '@test/renderScreen';
import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { Button } from 'react-native';
import { useSoleBooking } from '@/booking/ui/useSoleBooking';
import { sampleContract } from '@/cars/model/booking/sampleContract.fixture';
import { useBookCar } from '@/cars/ui/booking/useBookCar';
import { useCarBooking } from '@/cars/ui/booking/useCarBooking';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import type { RequestType } from '@/core/backend/operations';
import { Router } from '@/core/backend/Router';
import { publish } from '@/core/bus/bus';
import { EVENTS_USER_DID_LEAVE } from '@/core/constants/topics';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { sampleTrip } from '@/core/trip/sampleReply.fixture';
import { Checkout } from '@/flights/checkout/data/Checkout';
import { sampleCheckout } from '@/flights/checkout/model/sampleCheckout.fixture';
import { useBooking } from '@/flights/checkout/ui/booking/useBooking';
import { sampleOrder, sampleRoute } from '@/hotels/details/model/checkout/sampleRoom.fixture';
import { useRoomBooking } from '@/hotels/details/ui/checkout/useRoomBooking';
import { navigationRef } from '@/navigation/navigation';
import { network } from '@/platform/network/network';
import { payments } from '@/platform/services/payments';
import { AlertHelper } from '@/ui/popups/AlertHelper';

const trip = sampleTrip({ segments: ['AA1 JFK 2030-01-10T08:00:00Z LAX 2030-01-10T13:00:00Z'] });
const flight = { tiny: 'token', trip, srcCode: 'JFK', dstCode: 'LAX' };
const room = sampleRoute();
const car = { contract_token: 'offer' };

const showOpenStep = jest.fn();

/** Each checkout with its steps completed: only the booking button is left. */
const screens = {
	FlightsBook() {
		// The state keeps one Checkout for the life of the screen; creating it during each render
		// would lose the progress of a booking.
		const [checkout] = useState(() => {
			const order = sampleCheckout();
			const opened = new Checkout({ ...flight, details: order.details });
			opened.store.setState(order);
			return opened;
		});
		return <Button onPress={useBooking(checkout, showOpenStep).book} title="Book" />;
	},
	HotelsBook() {
		const { book } = useRoomBooking(room, showOpenStep);
		return <Button onPress={() => book(sampleOrder(), false)} title="Book" />;
	},
	CarsBook() {
		const { isBooking, mayBeBooked, start } = useSoleBooking('cars');
		const { booking } = useCarBooking(car, isBooking || mayBeBooked);
		return <Button onPress={useBookCar(booking, car, start, showOpenStep)} title="Book" />;
	},
};
const Blank = () => null;
const confirmations = {
	FlightBookConfirmation: Blank,
	HotelBookConfirmation: Blank,
	CarsBookConfirmation: Blank,
};

const checkouts = [
	['FlightsBook', { ...flight, details: sampleCheckout().details }, 'FLIGHT_BOOK_WITH_TARVOLIN'],
	['HotelsBook', room, 'HOTEL_BOOK_POST'],
	['CarsBook', car, 'CAR_BOOK_POST'],
] as const;

jest.spyOn(AnalyticsHelper, 'handleError').mockReturnValue();
const showInfo = jest.spyOn(AlertHelper, 'showInfo').mockReturnValue();
const ask = jest.spyOn(AlertHelper, 'showOkCancel').mockReturnValue();
const pay = jest.spyOn(payments, 'confirmPayment');

/** A successful booking in the format of each backend. */
const booked = { success: true, job_id: 7, itinerary: { id: 77 }, booking: { reference: 12 } };
/**
 * sent logs all requests, but only real bookings use up an entry of answers.
 */
let sent: [RequestType, object | undefined][];
let answers: (object | Error)[];

beforeEach(() => {
	jest.clearAllMocks();
	LocalDataStorage.setUnansweredBookings();
	sent = [];
	pay.mockResolvedValue({});
	// The count restarts with each test, so the first payment is pi_1 and the next one pi_2. A
	// second number in a test thus proves that a new payment was created.
	let intents = 0;
	const replies: Partial<Record<RequestType, () => object>> = {
		FLIGHT_BOOK_WITH_TARVOLIN_POLLING: () => ({ trace: [{ type: 'reservation' }] }),
		HOTEL_BOOK_INTENT: () => ({ client_secret: `pi_${++intents}_secret_x` }),
		// Each request for an offer starts another booking session.
		CAR_BOOK: () => ({ contract: sampleContract({ book_token: `token ${sent.length}` }) }),
	};
	jest.spyOn(Router, 'requestJSON').mockImplementation(async (type, data) => {
		// A request with nop set has the type of a booking but doesn't count as one: it gets a
		// standard reply and leaves the queue alone.
		const isBooking = checkouts.some(([, , name]) => name === type) && !Object(data).nop;
		sent.push([type, data]);
		const answer = isBooking ? answers.shift() : (replies[type]?.() ?? {});
		// An Error in the queue acts as a lost reply. An empty queue throws as well, so a booking
		// that a test didn't plan for can't succeed.
		if (!answer || answer instanceof Error) throw answer;
		return answer;
	});
});

const tap = async () => {
	fireEvent.click(screen.getByRole('button', { name: 'Book' }));
	// This needs fake timers, which both groups install before their tests run.
	await act(() => jest.advanceTimersByTimeAsync(2000));
};
/** Books despite the question. */
const agree = async () => {
	act(() => {
		// The spy shows no dialog, so its OK action is called directly. If no question was asked,
		// nothing happens here, and the checks on the requests that follow reveal it.
		ask.mock.lastCall?.[2].okAction?.();
	});
	await act(() => jest.advanceTimersByTimeAsync(2000));
};
const shown = () => navigationRef.getCurrentRoute()?.name;
/** Whether the browser would ask before it reloads the page. */
const isReloadAsked = () => !dispatchEvent(new Event('beforeunload', { cancelable: true }));

describe.each(checkouts)('%s', (name, params, type) => {
	const requests = () => sent.filter(([one, data]) => one === type && !Object(data).nop);
	beforeEach(async () => {
		jest.useFakeTimers();
		renderScreen({ Tab: Blank, ...screens, ...confirmations });
		await openScreen(name, params);
		// The car's contract arrives.
		await act(() => jest.advanceTimersByTimeAsync(100));
	});

	test('asks before it repeats a booking that may have succeeded, and sends the same data', async () => {
		answers = [new Error('Timeout'), booked];
		await tap();
		expect(showInfo.mock.lastCall?.[1]).toMatch(/reservation went through.*email\.$/);
		// As after a sign-in.
		await act(() => cache.resetQueries());
		await tap();
		expect(ask.mock.lastCall?.[1]).toBe(showInfo.mock.lastCall?.[1]);
		// "Cancel" could mean the first booking.
		expect(ask.mock.lastCall?.[2].cancelButtonTitle).toBe('Back');
		// The second tap has only asked so far; the request goes out after the consent.
		expect(requests()).toHaveLength(1);
		await agree();
		expect(requests()).toHaveLength(2);
		// For cars this also proves that the reset didn't bring in a new contract: its book_token
		// contains the number of requests so far and would differ.
		expect(requests()[1]).toEqual(requests()[0]);
		// The repeated hotel booking reuses the confirmed payment instead of charging the card
		// again.
		expect(pay).toHaveBeenCalledTimes(name === 'HotelsBook' ? 1 : 0);
		expect(shown()).toMatch(/Confirmation$/);
	});

	test('a new checkout asks, too, until one of its kind is booked', async () => {
		const tapInNewCheckout = async () => {
			await act(async () => navigationRef.goBack());
			await openScreen(name, params);
			await tap();
		};
		// The first tap times out. The first new checkout asks and is refused, which doesn't
		// settle the earlier doubt, so the second one asks again and succeeds. The third then
		// sends the fourth request without a question.
		answers = [new Error('Timeout'), { success: false, message: 'Sold out' }, booked, booked];
		await tap();
		for (const tries of [1, 2]) {
			await tapInNewCheckout();
			expect(requests()).toHaveLength(tries);
			await agree();
		}
		await tapInNewCheckout();
		expect(requests()).toHaveLength(4);
	});

	test('the browser asks before it reloads a running booking, and the new checkout, too', async () => {
		// The mock's promise adopts this pending one, so the first booking keeps running until the
		// end of the test.
		answers = [new Promise(() => {}), booked];
		expect(isReloadAsked()).toBe(false);
		await tap();
		// dispatchEvent returns false once a listener has called preventDefault, and isReloadAsked
		// negates that.
		expect(isReloadAsked()).toBe(true);
		// Unmounting and rendering anew imitates the reload. The running booking must be
		// remembered outside the components for the next tap to ask.
		cleanup();
		renderScreen({ Tab: Blank, ...screens, ...confirmations });
		await openScreen(name, params);
		await tap();
		expect(requests()).toHaveLength(1);
		await agree();
		expect(shown()).toMatch(/Confirmation$/);
		expect(isReloadAsked()).toBe(false);
	});

	test('explains each booking that gets no answer', async () => {
		answers = [new Error('Timeout'), new Error('Timeout')];
		await tap();
		await tap();
		await agree();
		expect(requests()).toHaveLength(2);
		expect(showInfo).toHaveBeenCalledTimes(2);
	});

	test('shows why a booking was refused, and allows another try', async () => {
		answers = [{ success: false, message: 'Sold out' }, booked];
		await tap();
		expect(showInfo.mock.lastCall?.[1]).toBe('Sold out');
		// The third argument runs when the message is closed. Being sold out has nothing to do
		// with a step of the checkout, so none is opened, unlike after a declined card.
		await act(async () => showInfo.mock.lastCall?.[2]?.());
		expect(showOpenStep).not.toHaveBeenCalled();
		await tap();
		// A refusal is a clear answer: nothing can have been booked, so the next try needs no
		// consent.
		expect(ask).not.toHaveBeenCalled();
		expect(shown()).toMatch(/Confirmation$/);
	});

	test('returns to the payment when the card is declined', async () => {
		answers = [{ success: false, message: 'Declined', code: 'card', reason: 'card_declined' }];
		await tap();
		await act(async () => showInfo.mock.lastCall?.[2]?.());
		expect(showOpenStep).toHaveBeenCalledTimes(1);
	});
});

describe('another user doesn’t pay with the card of the last one', () => {
	/** The session ends by itself, which leaves the checkout open. */
	const expire = () => publish(EVENTS_USER_DID_LEAVE, { reason: 'expired' });
	/** The payments in requests to book a room, or to give a payment back. */
	const used = () => sent.flatMap(([, data]) => Object(data).stripe_payment_intent ?? []);
	beforeEach(async () => {
		renderScreen({ Tab: Blank, ...screens, ...confirmations });
		await openScreen('HotelsBook', room);
		jest.useFakeTimers();
	});

	test('if the session ends after a booking without an answer', async () => {
		answers = [new Error('Timeout'), booked];
		await tap();
		await tap();
		// The session ends while the question of the second tap is still open.
		await act(async () => expire());
		// The order behind the open question contains the old card.
		await agree();
		// Consent to the outdated question sends nothing, so the list still holds the first
		// booking alone. The next tap asks again and creates pi_2.
		expect(used()).toEqual(['pi_1']);
		await tap();
		await agree();
		expect(used()).toEqual(['pi_1', 'pi_2']);
	});

	test('if the session ends during such a booking', async () => {
		// The session ends while the payment is being confirmed. The booking still goes out with
		// pi_1 and times out, but the repeated one must not reuse that payment.
		pay.mockImplementationOnce(async () => {
			expire();
			return {};
		});
		answers = [new Error('Timeout'), booked];
		await tap();
		await tap();
		await agree();
		expect(used()).toEqual(['pi_1', 'pi_2']);
	});

	test('if the connection was lost before the booking: then the payment is given back', async () => {
		// The payment exists by the time the connection check fails, so no booking is sent and
		// pi_1 stays unused.
		jest.spyOn(network, 'isConnected').mockResolvedValueOnce(false);
		answers = [booked];
		await tap();
		await act(async () => expire());
		expect(sent.at(-1)?.[0]).toBe('HOTEL_BOOK_INTENT_DELETE');
		await tap();
		// Here pi_1 comes from the request that deletes the payment, and pi_2 from the booking. No
		// consent is needed, as the first booking never left the device.
		expect(used()).toEqual(['pi_1', 'pi_2']);
	});
});
