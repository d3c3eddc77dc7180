import type { ReactNode } from 'react';

export type PaymentError = {
	readonly code: string;
	readonly message: string;
	readonly localizedMessage?: string;
};

/** The build, or the backend that a developer has chosen, belongs to no payment service. */
export const notBound: PaymentError = {
	code: 'Failed',
	message: 'No payment service is bound to this build.',
};

/** Without an error, the payment was made. */
export type PaymentResult = { readonly error?: PaymentError };

export type BillingDetails = {
	readonly name?: string;
	readonly email?: string;
	readonly phone?: string;
	readonly address?: {
		readonly city?: string;
		/** Two-letter code. */
		readonly country?: string;
		readonly line1?: string;
		readonly postalCode?: string;
		readonly state?: string;
	};
};

export type CardPayment = {
	readonly paymentMethodType: 'Card';
	/** Absent if the backend has already named the card. */
	readonly paymentMethodData?: {
		/** A card token from the backend. */
		readonly token?: string;
		readonly billingDetails?: BillingDetails;
	};
};

export type PaymentSheetSettings = {
	readonly customerId?: string;
	readonly customerEphemeralKeySecret?: string;
	readonly paymentIntentClientSecret: string;
	readonly customFlow: boolean;
	readonly merchantDisplayName: string;
	readonly applePay?: { readonly merchantCountryCode: string };
	readonly style: 'automatic';
	readonly primaryButtonColor: string;
	readonly defaultBillingDetails?: BillingDetails;
	readonly allowsDelayedPaymentMethods: boolean;
};

/** Requires `PaymentProvider`. Failures are returned, not thrown. */
export type Payments = {
	confirmPayment(clientSecret: string, payment: CardPayment): Promise<PaymentResult>;
	/** Runs the authentication that the payment intent needs, such as 3-D Secure. */
	handleNextAction(clientSecret: string): Promise<PaymentResult>;
	/** Shows the service's own sheet. Closing it without paying is an error. */
	payInSheet(settings: PaymentSheetSettings): Promise<PaymentResult>;
};

/** How the owner of the app is known to the payment service. Without a key, nobody can pay. */
export type PaymentAccount = {
	readonly publishableKey: string;
	/** For Apple Pay; empty if it isn't offered. */
	readonly merchantIdentifier: string;
};

export type PaymentProviderProps = PaymentAccount & { readonly children: ReactNode };
