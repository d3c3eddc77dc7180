/*
 * Browsers get the demo's payments in every build; isDemo isn't asked.
 */
import type { Payments } from '../contracts/Payments';
import { demoPayments } from './demoPayments';

export const payments: Payments = demoPayments;
