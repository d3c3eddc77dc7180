import { md5 } from 'js-md5';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { initializeForterAndGetDeviceId } from '@/core/tracking/initializeForterAndGetDeviceId';

/** The device's id at the fraud-prevention service. If it fails, bookings continue without it. */
export const requestDeviceId = (): Promise<string | undefined> =>
	initializeForterAndGetDeviceId().catch((error) => {
		AnalyticsHelper.handleError('ForterSDK.init', error);
		return undefined;
	});

/** Identifies a purchase in analytics. Hashed, because the token itself opens the checkout. */
export const transactionIdOf = (tiny: string, reference: number | string) =>
	`${md5(tiny)}-${reference}`;
