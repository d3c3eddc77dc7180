import { md5 } from 'js-md5';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { initializeForterAndGetDeviceId } from '@/core/tracking/initializeForterAndGetDeviceId';

/** The device's id at the fraud-prevention service. A booking goes on without it when there is none. */
export const requestDeviceId = (): Promise<string | undefined> =>
	initializeForterAndGetDeviceId().catch((error) => {
		AnalyticsHelper.handleError('ForterSDK.init', error);
		return undefined;
	});

/** Names a purchase in reports. The session's own token would open the checkout to whoever reads them. */
export const transactionIdOf = (tiny: string, reference: number | string) =>
	`${md5(tiny)}-${reference}`;
