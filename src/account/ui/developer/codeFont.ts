import { DeviceProfile } from '@/core/device/DeviceProfile';

/** Letters of one width, for what was written for machines. */
export const codeFont = DeviceProfile.isIOS ? 'Menlo' : 'monospace';
