import type { RemoteConfig } from './contracts/OutsideServices';

/** No service is connected yet, so the built-in values apply. Fetch the settings here. */
export const remoteConfig: RemoteConfig = { fetch: async () => ({}) };
