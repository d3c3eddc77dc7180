import { buildSettings } from '@/core/constants/buildSettings';
import { DeviceProfile } from '@/core/device/DeviceProfile';

/** Where updates over the air come from: each platform has a deployment to try them out and one for everybody. */
export const getStagingKey = () => buildSettings.updateKeys[DeviceProfile.platform].staging;
export const getProductionKey = () => buildSettings.updateKeys[DeviceProfile.platform].production;
