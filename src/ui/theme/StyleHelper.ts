/*
 * Style constants, two of which depend on the platform and are chosen once, at load.
 */
import { DeviceProfile } from '@/core/device/DeviceProfile';

export const StyleHelper = {
	/** Of scroll views. */
	indicatorStyle: DeviceProfile.isIOS ? ('black' as const) : undefined,
	switchScale: DeviceProfile.isIOS ? 0.8 : 1.2,
	flex1: { flex: 1 },
};
