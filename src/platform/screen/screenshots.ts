/*
 * Hands listeners straight to the signal for screenshots among the device events.
 */
import { deviceEvents } from '../browser/deviceEvents';
import type { Screenshots } from '../contracts/Screen';

export const screenshots: Screenshots = { onTaken: deviceEvents.screenshotTaken.subscribe };
