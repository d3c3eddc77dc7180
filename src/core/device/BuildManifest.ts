/** The version of the scripts, so that an over-the-air update brings its own. */
export const BuildManifest = { version: '3.14.0' } as const;
