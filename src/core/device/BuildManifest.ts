/** Compiled into the scripts, so that an update over the air brings its own version along. */
export const BuildManifest = { version: '3.14.0' } as const;
