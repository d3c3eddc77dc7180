import { buildSettings } from '@/core/constants/buildSettings';
import { isDemo } from '@/platform/services/isDemo';

/** Google refuses to search for addresses and to draw the game's maps without a key. */
export const canAskGoogle = isDemo || buildSettings.googleMapsKey !== '';
