import { journal } from '../journal';
import { deviceEvents } from './deviceEvents';
import { deviceFrame } from './deviceFrame';
import { simulatedDevice } from './simulatedDevice';

const device = { events: deviceEvents, frame: deviceFrame, journal, settings: simulatedDevice };

export type Device = typeof device;

/** Gives the device panel and browser tests access to the simulated phone as `window.device`. */
Object.assign(window, { device });
