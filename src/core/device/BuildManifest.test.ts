/*
 * Compares the version that the app reports with the Expo config's.
 */
import ExpoConstants from 'expo-constants';
import { BuildManifest } from './BuildManifest';

test('the scripts and the package that brings them are of one version', () => {
	expect(BuildManifest.version).toBe(ExpoConstants.expoConfig?.version);
});
