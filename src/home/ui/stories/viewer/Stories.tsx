/*
 * Places the groups as pages side by side on a strip and connects them to state and gestures.
 * `useStories` supplies the current group, the story index of each group and the flags for
 * pausing, while `useSwipes` supplies the gesture and the animated styles. Taps come from the
 * pages and are turned into steps here. When `isSpoken` is set, `SpokenStory` is added on top and
 * takes the same steps.
 */
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { Colors } from '@/ui/theme/Colors';
import type { StoryGroup } from '../../../model/stories/StoryGroup';
import { SpokenStory } from './SpokenStory';
import { StoryContainer } from './StoryContainer';
import { useStories } from './useStories';
import { useSwipes } from './useSwipes';

interface Props {
	data: readonly StoryGroup[];
	initialUserIndex?: number;
	/** Milliseconds for each story. */
	duration?: number;
	/** The first story waits for a touch. */
	isInitiallyPaused?: boolean;
	onClose: () => void;
}

/** Full-screen stories with one page for each group. */
export function Stories({
	data,
	initialUserIndex = 0,
	duration = 3000,
	isInitiallyPaused = false,
	onClose,
}: Props) {
	const stories = useStories(data, { initialUserIndex, isInitiallyPaused, onClose });
	const { currentUserIndex, storyIndices } = stories;
	// Swiping up shares its callback with the read-more button, and swiping down with the close
	// button.
	const { width, gesture, ground, content, strip } = useSwipes({
		page: currentUserIndex,
		count: data.length,
		onPage: stories.showGroup,
		onSwipeUp: stories.openLink,
		onSwipeDown: onClose,
	});
	const { top, bottom } = useSafeAreaInsets();
	// With a Dynamic Island, the padding of the root already moves the pages down, so they get a
	// `top` of 0. `SpokenStory` is positioned absolutely, which ignores that padding, so it needs
	// the inset itself. For an inset of 59 they get 0 and 59; without an island, an inset of 20
	// gives 30 for both.
	const { hasDynamicIsland } = DeviceProfile;

	const group = data[currentUserIndex];
	// A group without an index yet shows its first story. If `data` is empty, both `group` and
	// `story` are undefined, and `SpokenStory` is left out below.
	const story = group?.stories[storyIndices[currentUserIndex] ?? 0];
	const tap = (x: number) => {
		// A tap also ends a pause, such as the wait for the first touch.
		stories.hold(false);
		// At a width of 390, a tap at 195 still goes back and one at 196 goes on.
		if (x > width / 2) stories.next();
		else stories.previous();
	};
	// Only the current page and its direct neighbours are mounted, so the pictures beside it can
	// load before a swipe. Each page lies at its index times the width, such as 780 for index 2 at
	// a width of 390, and so stays in place when others come and go.
	return (
		<View style={[styles.fill, hasDynamicIsland && { paddingTop: top }]}>
			<Animated.View style={[StyleSheet.absoluteFill, styles.black, ground]} />
			<GestureDetector gesture={gesture}>
				<Animated.View style={[styles.fill, styles.window, content]}>
					<Animated.View style={[styles.fill, strip]}>
						{data.map(
							(group, index) =>
								Math.abs(index - currentUserIndex) <= 1 && (
									<View
										// Titles may repeat.
										// biome-ignore lint/suspicious/noArrayIndexKey: the groups stay in their order
										key={index}
										style={[styles.page, { left: index * width, width }]}
									>
										<StoryContainer
											bottom={bottom}
											duration={duration}
											group={group}
											index={storyIndices[index] ?? 0}
											isAway={stories.isAway}
											isCurrent={index === currentUserIndex}
											isPaused={stories.isPaused}
											isSpoken={stories.isSpoken}
											onClose={onClose}
											onEnd={stories.next}
											onHold={stories.hold}
											onReadMore={stories.openLink}
											onTap={tap}
											top={hasDynamicIsland ? 0 : top + 10}
										/>
									</View>
								),
						)}
					</Animated.View>
				</Animated.View>
			</GestureDetector>
			{stories.isSpoken && group && story && (
				<SpokenStory
					group={group}
					onNext={stories.next}
					onPrevious={stories.previous}
					payload={story.payload}
					top={hasDynamicIsland ? top : top + 10}
				/>
			)}
		</View>
	);
}

const styles = StyleSheet.create({
	fill: { flex: 1 },
	window: { overflow: 'hidden' },
	black: { backgroundColor: Colors.black },
	page: { backgroundColor: Colors.black, bottom: 0, position: 'absolute', top: 0 },
});
