/*
 * Renders the viewer in a stack navigator while a screen reader is reported as on. It then checks
 * that time alone doesn't turn the story, and that the reader's actions do.
 */
import { createStaticNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { WithCache } from '@test/renderScreen';
import { Image } from 'expo-image';
import { act } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { create } from 'react-test-renderer';
import type { StoryItem } from '../../../model/stories/StoryGroup';
import { Stories } from './Stories';

const hotel = (name: string): StoryItem => ({
	image_url: `${name}.jpg`,
	payload: { type: 'hotel', name, price: { ridevadir_low_rate: 90 }, rating: 9.1, stars: 4 },
});
/**
 * One story for each group, so a single `increment` already has to cross into the next group.
 */
const data = [
	{ title: 'Rome', image_url: '', stories: [hotel('Aurora')] },
	{ title: 'Oslo', image_url: '', stories: [hotel('Fjord')] },
];
const onClose = jest.fn();
const Navigation = createStaticNavigation(
	createNativeStackNavigator({
		screens: { Stories: () => <Stories data={data} onClose={onClose} /> },
	}),
);

test('stories wait for a screen reader, which reads and turns them', async () => {
	jest.useFakeTimers();
	jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValue(true);
	const app = await act(async () =>
		create(
			<WithCache>
				<Navigation />
			</WithCache>,
		),
	);
	// Looks the view up anew on each call, because its props change with the story. The check for
	// a string type skips components that merely pass the handler on.
	const story = () =>
		app.root.find(({ type, props }) => typeof type === 'string' && props.onAccessibilityAction)
			.props;
	const text = () => story()['aria-valuetext'];
	const swipe = (actionName: string) =>
		act(async () => story().onAccessibilityAction({ nativeEvent: { actionName } }));

	await act(async () => {
		// Pictures don't load by themselves here. Without these calls no progress bar would start,
		// and the wait below would prove nothing.
		for (const { props } of app.root.findAllByType(Image)) props.onLoadEnd?.();
	});
	// Longer than both the 3 seconds of a story and the 50 seconds after which a held one
	// continues.
	await act(() => jest.advanceTimersByTimeAsync(60_000));
	// The hotel has only a low rate, so no discount stands before the price.
	const aurora = 'Top hotels in Rome, Aurora, 4 ★, 9.1 Excellent, $90, Price per night';
	expect(text()).toBe(aurora);
	const { role, accessibilityRole } = story();
	// VoiceOver only swipes what is "adjustable".
	expect(role ?? accessibilityRole).toBe(Platform.OS === 'ios' ? 'adjustable' : 'slider');
	await swipe('increment');
	expect(text()).toContain('Oslo, Fjord');
	await swipe('decrement');
	expect(text()).toBe(aurora);
	await act(() => app.unmount());
});
