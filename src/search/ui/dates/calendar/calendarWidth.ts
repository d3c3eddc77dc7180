import { Constants } from '@/core/constants/Constants';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/** Keeps the days together in the middle of a wide window; tablets give them all their width. */
export const calendarWidth = {
	alignSelf: 'center' as const,
	maxWidth: DeviceProfile.isPad ? undefined : Constants.CALENDAR_MAX_WIDTH,
	width: '100%' as const,
};
