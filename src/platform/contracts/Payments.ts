import type { ReactNode } from 'react';

export type PaymentError = {
	readonly code: string;
	readonly message: string;
	readonly localizedMessage?: string;
};

export type PaymentResult =
	| { readonly paymentIntent: { readonly id: string }; readonly error?: undefined }
	| { readonly paymentIntent?: undefined; readonly error: PaymentError };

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
	readonly paymentMethodData?: {
		/** A card token from the backend. */
		readonly token?: string;
		readonly billingDetails?: BillingDetails;
	};
};

type PaymentSheetSettings = {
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
	initPaymentSheet(settings: PaymentSheetSettings): Promise<void>;
	/** Returns an error if the user closes the sheet without paying. */
	presentPaymentSheet(): Promise<{ readonly error?: PaymentError }>;
	retrievePaymentIntent(clientSecret: string): Promise<PaymentResult>;
};

export type PaymentProviderProps = {
	readonly publishableKey: string;
	readonly merchantIdentifier: string;
	/** The scheme with which a payment page outside the app returns to it. */
	readonly urlScheme: string;
	readonly children: ReactNode;
};
