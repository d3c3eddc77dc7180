import { DeviceProfile } from './DeviceProfile';

/** From Android 15 on the app lies beneath the system's bars, and has to make room for the keyboard itself. */
export const drawsBeneathBars = () => DeviceProfile.isAndroid && DeviceProfile.getApiLevel() >= 35;
