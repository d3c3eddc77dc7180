import { avoidGMS } from '@/core/device/avoidGMS';
import { canDrawMaps } from '@/platform/maps/canDrawMaps';

/** Without maps, screens show their lists and hide the map button. */
export const hasMaps = () => !avoidGMS() && canDrawMaps();
