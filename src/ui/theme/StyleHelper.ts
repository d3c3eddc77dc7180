import { DeviceProfile } from '@/core/device/DeviceProfile';

const switchScale = DeviceProfile.isIOS ? 0.8 : 1.2;

export const StyleHelper = {
	/** Of scroll views. */
	indicatorStyle: DeviceProfile.isIOS ? ('black' as const) : undefined,
	switchScale,
	flexDirectionRow: { flexDirection: 'row' as const },
	flex1: { flex: 1 },
};
