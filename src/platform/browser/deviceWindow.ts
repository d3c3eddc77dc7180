import { deviceEvents } from '../deviceEvents';
import { journal } from '../journal';
import { simulatedDevice } from '../simulatedDevice';
import { deviceFrame } from './deviceFrame';

const device = { events: deviceEvents, frame: deviceFrame, journal, settings: simulatedDevice };

export type Device = typeof device;

/** Gives the device panel and browser tests access to the simulated phone as `window.device`. */
Object.assign(window, { device });
