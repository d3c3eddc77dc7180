import type { PaymentProviderProps } from './contracts/Payments';

/** No payment service is connected yet: add its SDK's provider here and its calls in `payments`. */
export function PaymentProvider({ children }: PaymentProviderProps) {
	return children;
}
