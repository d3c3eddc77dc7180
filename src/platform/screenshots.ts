import type { Screenshots } from './contracts/Screenshots';
import { deviceEvents } from './deviceEvents';

export const screenshots: Screenshots = { onTaken: deviceEvents.screenshotTaken.subscribe };
