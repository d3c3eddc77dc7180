import { deviceEvents } from '../deviceEvents';
import { journal } from '../journal';
import { simulatedDevice } from '../simulatedDevice';
import { deviceFrame } from './deviceFrame';

const device = { events: deviceEvents, frame: deviceFrame, journal, settings: simulatedDevice };

export type Device = typeof device;

/** The device panel and browser tests reach the phone as `window.device`. */
Object.assign(window, { device });
