/*
 * Browsers get the demo's sign-in for every provider, whatever the build.
 */
import type { SignInProviders } from '../contracts/SignInProviders';
import { demoSignIn } from './demoSignIn';

export const signInProviders: SignInProviders = demoSignIn;
