import { DeviceProfile } from './DeviceProfile';

/**
 * From Android 15 on, the app is drawn beneath the system bars and has to avoid the keyboard
 * itself.
 */
export const drawsBeneathBars = () => DeviceProfile.isAndroid && DeviceProfile.getApiLevel() >= 35;
