import { type FailingService, simulatedDevice } from '../browser/simulatedDevice';

/** Whether the device panel or a test makes this service fail. */
export const isToldToFail = (service: FailingService): boolean =>
	simulatedDevice.get('failing').includes(service);
