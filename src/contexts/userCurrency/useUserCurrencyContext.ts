import { use } from 'react';
import { UserCurrencyContext } from './UserCurrencyContext';

/** The currency in which this screen shows prices. */
export function useUserCurrencyContext() {
	return use(UserCurrencyContext);
}
