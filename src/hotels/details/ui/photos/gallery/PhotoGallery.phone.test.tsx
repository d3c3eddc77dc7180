/*
 * Mounts the gallery in a real stack navigator, so that it gets its photos from route params, and
 * makes one image fail.
 */
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { WithCache } from '@test/renderScreen';
import { Image } from 'expo-image';
import { act } from 'react';
import { create } from 'react-test-renderer';
import { PhotoGallery } from './PhotoGallery';

const initialParams = { photos: ['front', 'bed', 'lost'], initialIndex: 2 };
const Navigation = createStaticNavigation(
	createNativeStackNavigator({
		screens: { PhotoGallery: { screen: PhotoGallery, initialParams } },
	}),
);

test('a photo that cannot be loaded is replaced by the one before it', async () => {
	jest.useFakeTimers();
	const app = await act(() =>
		create(
			<WithCache>
				<Navigation />
			</WithCache>,
		),
	);
	const counter = () => /\d \/ \d/.exec(JSON.stringify(app.toJSON()))?.[0];
	expect(counter()).toBe('3 / 3');
	// The gallery opens on this photo, so the pager has rendered it.
	const photo = app.root.findAllByType(Image).find(({ props }) => props.source === 'lost');
	await act(() => photo?.props.onError({ error: '' }));
	// Index 2 no longer exists among the two photos left, so the gallery moves to index 1.
	expect(counter()).toBe('2 / 2');
	await act(() => app.unmount());
});
