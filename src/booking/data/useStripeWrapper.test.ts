/*
 * Checks how payment replies and the payment sheet's answers become a payment id or an error. The
 * first test replaces the payment service's methods; the last one uses the service itself and
 * clicks the buttons it shows.
 */
import { renderHook, screen } from '@testing-library/react';
import { payments } from '@/platform/services/payments';
import { type PaymentIntentReply, useStripeWrapper } from './useStripeWrapper';

/**
 * One render serves all tests, because the hook returns the same constant object each time.
 */
const stripe = renderHook(useStripeWrapper).result.current;

// Without this, the mocked methods would stay in place for the later tests.
afterEach(() => jest.restoreAllMocks());

test('completes the steps that a prepared payment requires', async () => {
	jest.spyOn(payments, 'handleNextAction').mockResolvedValue({});
	jest.spyOn(payments, 'confirmPayment').mockResolvedValue({});
	// Pairs of a reply and the expected id. With a client secret, the id is what precedes
	// `_secret`: `pi_1_secret_a` gives `pi_1`. A held payment uses its own `id`.
	const answers: [PaymentIntentReply, string | undefined][] = [
		[{}, undefined],
		[{ status: 'requires_capture', id: 'held' }, 'held'],
		[{ status: 'requires_confirmation', client_secret: 'pi_1_secret_a' }, 'pi_1'],
		[{ status: 'requires_action', client_secret: 'pi_2_secret_b' }, 'pi_2'],
	];
	for (const [reply, id] of answers) {
		await expect(stripe.handlePaymentIntentResponse(reply)).resolves.toBe(id);
	}
	expect(payments.confirmPayment).toHaveBeenCalledWith('pi_1_secret_a', {
		paymentMethodType: 'Card',
	});
	expect(payments.handleNextAction).toHaveBeenCalledWith('pi_2_secret_b');
});

test('fails if a payment can’t be completed', async () => {
	await expect(
		stripe.handlePaymentIntentResponse({ status: 'requires_confirmation' }),
	).rejects.toThrow('RequestType.FLIGHT_BOOK_INTENT: missing client_secret');
	// Parsed from JSON, because the type doesn't allow this status. It reaches the `default`
	// branch.
	const unknown: PaymentIntentReply = JSON.parse('{"status":"processing"}');
	await expect(stripe.handlePaymentIntentResponse(unknown)).rejects.toThrow('"processing"');
});

test('fails if the payment sheet is closed or refused, or another backend than the demo’s is paid', async () => {
	const payInSheet = (clientSecret: string) =>
		stripe.stripeConfirmPaymentSheet(
			clientSecret,
			{ paymentIntent: clientSecret, billingDetails: {} },
			false,
		);
	// The payment stays open until a button is clicked, so it can't be awaited before the click.
	// `Promise.all` waits for both and passes on a refusal.
	const answerWith = async (answer: string) => {
		const paying = payInSheet('pi_1_secret_demo');
		const button = screen.findByRole('button', { name: answer });
		await Promise.all([paying, button.then((found) => found.click())]);
		return paying;
	};
	await expect(answerWith('Cancel')).rejects.toMatchObject({ code: 'Canceled' });
	await expect(answerWith('Fail')).rejects.toMatchObject({ code: 'Failed' });
	await expect(answerWith('Pay')).resolves.toBe('pi_1');
	// No button is clicked here: this secret has to be refused without an answer.
	await expect(payInSheet('pi_1_secret_x')).rejects.toMatchObject({ code: 'Failed' });
});
