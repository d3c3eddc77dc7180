import { DeviceProfile } from '@/core/device/DeviceProfile';

/** A sheet on phones, a popup in the middle of a tablet's screen. */
export const SHEET_MODE = DeviceProfile.isPad ? 'alert' : 'bottom';

/** For tall content: a sheet on phones, a panel at the side of a tablet's screen. */
export const TALL_SHEET_MODE = DeviceProfile.isPad ? 'leftPanel' : 'fullScreenBottom';
