/*
 * Offers signInStandIn under the name used for signing in.
 */
import type { SignInProviders } from './contracts/SignInProviders';
import { signInStandIn } from './signInStandIn';

export const signInProviders: SignInProviders = signInStandIn;
