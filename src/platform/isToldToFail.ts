import { type FailingService, simulatedDevice } from './simulatedDevice';

/** Whether the device panel or a test makes this service fail. */
export const isToldToFail = (service: FailingService): boolean =>
	simulatedDevice.get('failing').includes(service);
