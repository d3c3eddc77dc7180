import { createContext, use } from 'react';
import type { UserCurrency } from '@/core/user/UserPreferences';

/** A checkout whose amounts are in another currency provides its own value to the screens below it. */
export const UserCurrencyContext = createContext<UserCurrency>({
	currency_code: 'USD',
	currency_rate: 1,
});

/** The currency in which this screen shows prices. */
export const useUserCurrencyContext = () => use(UserCurrencyContext);
