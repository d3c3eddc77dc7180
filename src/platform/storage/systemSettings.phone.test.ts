/*
 * Checks that a removed setting reads as null, with a map in place of the system's settings.
 */
import { Platform, Settings } from 'react-native';
import { systemSettings } from './systemSettings';

// Jest lifts this call above the imports, so the map must be created inside the factory.
jest.mock('react-native/Libraries/Settings/Settings', () => {
	const kept = new Map<string, unknown>();
	return {
		default: {
			get: (name: string) => kept.get(name),
			set(settings: object) {
				for (const [name, value] of Object.entries(settings)) {
					// React Native doesn't pass null on to iOS.
					if (value !== null) kept.set(name, value);
				}
			},
		},
	};
});

test('a removed setting is gone at the next start, too', () => {
	Settings.set({ session: 'abc' });
	// Android reads null even before the removal.
	expect(systemSettings.get('session')).toBe(Platform.OS === 'ios' ? 'abc' : null);
	systemSettings.remove('session');
	expect(systemSettings.get('session')).toBeNull();
});
