import type { PaymentProviderProps } from './contracts/Payments';

/** Bound to no payment service yet: the provider of its SDK belongs here, its calls into `payments`. */
export function PaymentProvider({ children }: PaymentProviderProps) {
	return children;
}
