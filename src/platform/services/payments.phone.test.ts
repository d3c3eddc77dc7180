/*
 * Tests the phone's Stripe payments through the payments object, with a fake only for the native
 * part, so that the package's own scripts run in between. The order of the tests matters: the
 * first needs the native part to be absent, and beforeAll then installs it for the others. The
 * first sheet must also be tried before setPaymentAccount names a merchant.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { Linking, NativeModules, Platform } from 'react-native';
import type { PaymentSheetSettings } from '../contracts/Payments';
import { links } from '../links/links';
import { didTouchApp, hasOnePlaceAbove, whenUncovered } from '../screen/aboveApp';
import { payments } from './payments';
import { setPaymentAccount } from './stripe';

// The choice between demo and Stripe is made when payments loads. Jest lifts this call above the
// imports, so the mock is there in time.
jest.mock('./isDemo', () => ({ isDemo: false }));

/** The native part of the package. The tests run its own scripts above it. */
const native = {
	// React Native's NativeEventEmitter expects these two methods on a native module.
	addListener() {},
	removeListeners() {},
	getConstants: () => ({}),
	initialise: jest.fn(async () => {}),
	confirmPayment: jest.fn(async () => ({ paymentIntent: { id: 'pi_1' } })),
	initPaymentSheet: jest.fn(async (): Promise<object> => ({})),
	presentPaymentSheet: jest.fn(async () => ({})),
	handleURLCallback: jest.fn(async () => true),
};

const secret = 'pi_1_secret_x';
const sheet: PaymentSheetSettings = {
	paymentIntentClientSecret: secret,
	customFlow: false,
	merchantDisplayName: 'Tarvolin',
	applePay: { merchantCountryCode: 'US' },
	style: 'automatic',
	primaryButtonColor: '#635BFF',
	allowsDelayedPaymentMethods: true,
};

// Runs before the beforeAll below, so NativeModules has no StripeSdk from this test yet. The
// failure comes as an error in the result, not as a rejection.
test('without its native part, the package isn’t loaded and nobody can pay', async () => {
	expect(await payments.payInSheet(sheet)).toHaveProperty('error');
});

describe('with its native part', () => {
	beforeAll(() => {
		NativeModules.StripeSdk = native;
	});

	test('a payment starts the package with any key, and names only cards that the backend hasn’t', async () => {
		const { error } = await payments.confirmPayment(secret, { paymentMethodType: 'Card' });
		expect(error).toBeUndefined();
		// How the package imports React Native.
		jest.mocked(console.warn).mockClear();
		// Android crashes without a key.
		expect(native.initialise).toHaveBeenCalledWith(
			expect.objectContaining({ publishableKey: expect.stringMatching(/./) }),
		);
		const paymentMethodData = { token: 'tok_1' };
		await payments.confirmPayment(secret, { paymentMethodType: 'Card', paymentMethodData });
		// Without card data the native part gets null in place of the parameters; with a token it
		// gets them whole.
		expect(native.confirmPayment.mock.calls).toEqual([
			[secret, null, {}],
			[secret, { paymentMethodType: 'Card', paymentMethodData }, {}],
		]);
	});

	test('a sheet opens only if it could be prepared, with Apple Pay only for a known merchant', async () => {
		const error = { code: 'Failed', message: 'The secret is wrong' };
		// Fails only the next preparation. Later ones get the default empty reply, which counts as
		// success.
		native.initPaymentSheet.mockResolvedValueOnce({ error });
		expect(await payments.payInSheet(sheet)).toEqual({ error });
		expect(native.presentPaymentSheet).not.toHaveBeenCalled();

		setPaymentAccount({ publishableKey: 'pk_test_1', merchantIdentifier: 'merchant.shop' });
		expect((await payments.payInSheet(sheet)).error).toBeUndefined();
		expect(native.presentPaymentSheet).toHaveBeenCalledTimes(1);
		// Both sheets asked for Apple Pay, but the first came before the merchant was set, so its
		// applePay is undefined.
		expect(native.initPaymentSheet.mock.calls).toMatchObject([
			[{ applePay: undefined, returnURL: 'tarvolin://safepay' }],
			[{ applePay: sheet.applePay, returnURL: 'tarvolin://safepay' }],
		]);
	});

	test('messages wait for the end of a payment, even if the app is touched before the bank’s page opens', async () => {
		const showMessage = jest.fn();
		// Touches the app while the sheet is still open, a moment that could be mistaken for the
		// end of the payment.
		native.presentPaymentSheet.mockImplementationOnce(async () => {
			didTouchApp();
			whenUncovered(showMessage);
			// Where hasOnePlaceAbove is true, the message is held back until the payment ends;
			// elsewhere it shows at once. Both ways it has shown exactly once after the payment.
			expect(showMessage).toHaveBeenCalledTimes(hasOnePlaceAbove ? 0 : 1);
			return {};
		});
		await payments.payInSheet(sheet);
		expect(showMessage).toHaveBeenCalledTimes(1);
	});

	test('a link from the bank goes to the package and opens no screen', async () => {
		const link = 'tarvolin://safepay?payment_intent=pi_1';
		const open = jest.fn();
		links.onUrl(open);
		// Calls the listener registered last, as the system does for a link that arrives while the
		// app runs.
		jest.mocked(Linking.addEventListener).mock.lastCall?.[1]({ url: link });
		// The same link then arrives as the one that started the app, which makes the second
		// callback on iOS.
		jest.mocked(Linking.getInitialURL).mockResolvedValueOnce(link);
		expect(await links.getInitialUrl()).toBeNull();
		// Lets waiting promises settle first, so that a late call of open would still be noticed.
		await wait(0);
		expect(open).not.toHaveBeenCalled();
		// Android's own part of the package notices the return.
		expect(native.handleURLCallback).toHaveBeenCalledTimes(Platform.OS === 'ios' ? 2 : 0);
	});
});
