import { DeviceProfile } from '@/core/device/DeviceProfile';

/** The card of a popup or a selection sheet. */
export const AlertStyle = {
	maxWidth: DeviceProfile.isPad ? 375 : undefined,
	borderRadius: 4,
	shadowColor: 'rgb(195, 210, 219)',
	shadowOffset: { width: 0, height: 1 },
	shadowRadius: 30,
	shadowOpacity: 0.3,
};
export const DarkAlertStyle = { ...AlertStyle, shadowColor: 'rgb(45,49,51)' };

export const BoxShadowStyleLight = { shadowColor: 'rgba(195, 210, 219, 0.25)', elevation: 2 };
export const BoxShadowStyle = { shadowColor: 'rgba(0,0,0,0.5)', elevation: 3 };
export const BoxShadowDarkStyle = { shadowColor: 'rgba(255, 255, 255, 0.5)', elevation: 3 };
