import { deviceFacts } from '@/platform/device/deviceFacts';
import { describeDevice } from './describeDevice';

/**
 * Facts about the device, read once at start, except for the time zone. Screens check these, never
 * React Native's `Platform`.
 */
export const DeviceProfile: Readonly<ReturnType<typeof describeDevice>> =
	describeDevice(deviceFacts);
