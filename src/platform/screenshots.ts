/*
 * Gives listeners the device events' screenshot signal without any step between.
 */
import type { Screenshots } from './contracts/Screen';
import { deviceEvents } from './deviceEvents';

export const screenshots: Screenshots = { onTaken: deviceEvents.screenshotTaken.subscribe };
