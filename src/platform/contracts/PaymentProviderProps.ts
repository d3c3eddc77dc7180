import type { ReactNode } from 'react';

export type PaymentProviderProps = {
	readonly publishableKey: string;
	readonly merchantIdentifier: string;
	/** Where a payment page outside the app returns to. */
	readonly urlScheme: string;
	readonly children: ReactNode;
};
