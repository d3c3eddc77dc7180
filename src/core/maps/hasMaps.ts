import { avoidGMS } from '@/core/device/avoidGMS';
import { canDrawMaps } from '@/platform/canDrawMaps';

/** Where there are none, screens show their lists, and offer no way to a map. */
export const hasMaps = () => !avoidGMS() && canDrawMaps();
