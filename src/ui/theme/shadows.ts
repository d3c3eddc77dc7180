import { DeviceProfile } from '@/core/device/DeviceProfile';

/** The card of a popup or a selection sheet. */
export const AlertStyle = {
	maxWidth: DeviceProfile.isPad ? 375 : undefined,
	borderRadius: 4,
	boxShadow: '0 1px 30px rgba(195, 210, 219, 0.3)',
};
export const DarkAlertStyle = { ...AlertStyle, boxShadow: '0 1px 30px rgba(45, 49, 51, 0.3)' };
