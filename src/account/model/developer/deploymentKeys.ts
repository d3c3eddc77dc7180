/*
 * Reads the update keys from the build settings at each call.
 */
import { buildSettings } from '@/core/constants/buildSettings';

/** Keys for over-the-air updates. */
export const getStagingKey = () => buildSettings.updateKeys.staging;
export const getProductionKey = () => buildSettings.updateKeys.production;
