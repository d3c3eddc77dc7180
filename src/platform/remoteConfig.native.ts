import { createRemoteConfig } from './createRemoteConfig';

/** Bound to no service yet, so that the built-in values hold: the fetch belongs here. */
export const remoteConfig = createRemoteConfig(async () => ({}));
