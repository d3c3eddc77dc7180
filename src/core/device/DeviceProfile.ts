import { deviceFacts } from '@/platform/deviceFacts';
import { describeDevice } from './describeDevice';

/** Where the app runs, as read once at start. Screens branch on this and never on the bundler's platform. */
export const DeviceProfile: Readonly<ReturnType<typeof describeDevice>> =
	describeDevice(deviceFacts);
