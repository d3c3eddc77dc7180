/*
 * Chooses the phone's payments once, when the module loads: the demo's or Stripe's.
 */
import type { Payments } from '../contracts/Payments';
import { demoPayments } from './demoPayments';
import { isDemo } from './isDemo';
import { stripePayments } from './stripe';

export const payments: Payments = isDemo ? demoPayments : stripePayments;
