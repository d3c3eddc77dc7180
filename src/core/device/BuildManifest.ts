/*
 * Holds the app's version from the Expo config, or empty text.
 */
import ExpoConstants from 'expo-constants';

export const BuildManifest = { version: ExpoConstants.expoConfig?.version ?? '' };
