import { buildSettings } from '@/core/constants/buildSettings';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/** Keys for over-the-air updates. Each platform has a staging and a production deployment. */
export const getStagingKey = () => buildSettings.updateKeys[DeviceProfile.platform].staging;
export const getProductionKey = () => buildSettings.updateKeys[DeviceProfile.platform].production;
