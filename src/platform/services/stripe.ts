import { TurboModuleRegistry } from 'react-native';
import {
	notBound,
	type PaymentAccount,
	type PaymentResult,
	type Payments,
} from '../contracts/Payments';
import { showAboveApp } from '../screen/aboveApp';

type Package = typeof import('@stripe/stripe-react-native');

const urlScheme = 'tarvolin';
/** Where banks return to the app. The package makes the same address of the scheme. */
const returnURL = `${urlScheme}://safepay`;

/** Builds without a key have no native part, and without it the package can't even be imported. */
const load = async (): Promise<Package | undefined> =>
	TurboModuleRegistry.get('StripeSdk') ? import('@stripe/stripe-react-native') : undefined;

let account: PaymentAccount = { publishableKey: '', merchantIdentifier: '' };

export function setPaymentAccount(next: PaymentAccount): void {
	account = next;
}

/** Starts the package with the payment instead of the app, since few visits end in one. */
async function pay(open: (stripe: Package) => Promise<PaymentResult>): Promise<PaymentResult> {
	const stripe = await load();
	if (!stripe) return { error: notBound };
	// Without any key Android crashes. With a wrong one, only the payment fails.
	const publishableKey = account.publishableKey || 'none';
	await stripe.initStripe({ ...account, publishableKey, urlScheme });
	return showAboveApp(() => open(stripe));
}

export const stripePayments: Payments = {
	confirmPayment: (clientSecret, payment) =>
		pay((stripe) =>
			// Without data the package would look for a card in a form of its own.
			stripe.confirmPayment(clientSecret, payment.paymentMethodData && payment),
		),
	handleNextAction: (clientSecret) =>
		pay((stripe) => stripe.handleNextAction(clientSecret, returnURL)),
	payInSheet: ({ applePay, primaryButtonColor, ...settings }) =>
		pay(async (stripe) => {
			const { error } = await stripe.initPaymentSheet({
				...settings,
				// Without a merchant, iPhones refuse the whole sheet, or show a button that can't work.
				applePay: account.merchantIdentifier ? applePay : undefined,
				appearance: { primaryButton: { colors: { background: primaryButtonColor } } },
				returnURL,
			});
			// After an error, iPhones would show the sheet of an earlier payment, and count this one as paid.
			return error ? { error } : stripe.presentPaymentSheet();
		}),
};

/**
 * Passes a link on by which a bank returns to a payment. Returns false for all other links, since
 * only those open a screen.
 */
export function takePaymentLink(link: string): boolean {
	if (!link.startsWith(returnURL)) return false;
	load().then((stripe) => stripe?.handleURLCallback(link));
	return true;
}
