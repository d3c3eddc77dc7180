/*
 * Reads and removes settings in a browser store of their own, without logging.
 */
import { createBrowserStore } from '../browser/createBrowserStore';
import type { SystemSettings } from '../contracts/Stores';

const store = createBrowserStore('ios-settings');

export const systemSettings: SystemSettings = { get: store.get, remove: store.remove };
