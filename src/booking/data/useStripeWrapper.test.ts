import { renderHook, screen } from '@testing-library/react';
import { payments } from '@/platform/payments';
import { type PaymentIntentReply, useStripeWrapper } from './useStripeWrapper';

const stripe = renderHook(useStripeWrapper).result.current;

afterEach(() => jest.restoreAllMocks());

test('completes the steps that a prepared payment requires', async () => {
	jest.spyOn(payments, 'handleNextAction').mockResolvedValue({ paymentIntent: { id: 'approved' } });
	jest.spyOn(payments, 'confirmPayment').mockResolvedValue({ paymentIntent: { id: 'confirmed' } });
	const answers: [PaymentIntentReply, string | undefined][] = [
		[{}, undefined],
		[{ status: 'requires_capture', id: 'held' }, 'held'],
		[{ status: 'requires_confirmation', client_secret: 'a' }, 'confirmed'],
		[{ status: 'requires_action', client_secret: 'b' }, 'approved'],
	];
	for (const [reply, id] of answers) {
		await expect(stripe.handlePaymentIntentResponse(reply)).resolves.toBe(id);
	}
	expect(payments.confirmPayment).toHaveBeenCalledWith('a', { paymentMethodType: 'Card' });
	expect(payments.handleNextAction).toHaveBeenCalledWith('b');
});

test('fails if a payment can’t be completed', async () => {
	await expect(
		stripe.handlePaymentIntentResponse({ status: 'requires_confirmation' }),
	).rejects.toThrow('RequestType.FLIGHT_BOOK_INTENT: missing client_secret');
	const unknown: PaymentIntentReply = JSON.parse('{"status":"processing"}');
	await expect(stripe.handlePaymentIntentResponse(unknown)).rejects.toThrow('"processing"');
});

test('fails if the payment sheet is closed or refused', async () => {
	const answerWith = (answer: string) => {
		const paying = stripe.stripeConfirmPaymentSheet(
			'pi_1_secret_x',
			{ paymentIntent: 'pi_1_secret_x', billingDetails: {} },
			false,
		);
		return Promise.all([
			paying,
			screen.findByRole('button', { name: answer }).then((button) => button.click()),
		]);
	};
	await expect(answerWith('Cancel')).rejects.toMatchObject({ code: 'Canceled' });
	await expect(answerWith('Fail')).rejects.toMatchObject({ code: 'Failed' });
	await expect(answerWith('Pay')).resolves.toContain('pi_1');
});
