/*
 * Checks when the marker tells the native map to follow its view, by reading `tracksViewChanges`
 * from a mocked `Marker`.
 */
import { act } from 'react';
import { Platform } from 'react-native';
import { Marker } from 'react-native-maps';
import { create } from 'react-test-renderer';
import { MapMarker } from './MapMarker';

jest.mock('react-native-maps', () => ({ Marker: () => null }));

test('Android follows a marker only while its look changes', async () => {
	jest.useFakeTimers();
	const marker = (look: string) => (
		<MapMarker coordinate={{ latitude: 0, longitude: 0 }} look={look}>
			{look}
		</MapMarker>
	);
	const map = await act(() => create(marker('$75')));
	const isFollowed = () => map.root.findByType(Marker).props.tracksViewChanges;
	// Seven readings: one at the start, then two per round, after 39 ms and after the update. Only
	// the start and the change from $75 to $80 read true.
	const seen = [isFollowed()];
	for (const look of ['$75', '$80', '$80']) {
		await act(() => jest.advanceTimersByTimeAsync(39));
		seen.push(isFollowed());
		await act(() => map.update(marker(look)));
		seen.push(isFollowed());
	}
	// Elsewhere the marker sets no timer and keeps following.
	if (Platform.OS === 'android')
		expect(seen).toEqual([true, false, false, false, true, false, false]);
});
