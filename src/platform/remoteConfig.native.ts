import type { RemoteConfig } from './contracts/OutsideServices';

/** Bound to no service yet, so that the built-in values hold: the fetch belongs here. */
export const remoteConfig: RemoteConfig = { fetch: async () => ({}) };
