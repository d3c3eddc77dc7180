import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useSwitch } from '@/contexts/useSwitch';
import type { StoryGroup } from '../../../model/stories/StoryGroup';
import { type Play, ProgressArray } from './ProgressArray';
import { Readmore } from './Readmore';
import { StoryHeaderView } from './StoryHeaderView';
import { StoryView } from './StoryView';
import { storiesProgressbarHeight, storiesUserViewHeight } from './storyLayout';

interface Props extends Play {
	group: StoryGroup;
	/** Index of the current story. */
	index: number;
	/** False for the groups beside the visible one. */
	isCurrent: boolean;
	/** `SpokenStory` covers the story. */
	isSpoken: boolean;
	/** Safe area insets in points. */
	top: number;
	bottom: number;
	onHold: (isHeld: boolean) => void;
	/** Gets the distance of the tap from the left edge in points. */
	onTap: (x: number) => void;
	onClose: () => void;
	onReadMore: () => void;
}

/** One page of the viewer: the stories of one group. */
export function StoryContainer(props: Props) {
	const { group, index, isCurrent, isSpoken, top, bottom, onClose, onReadMore, ...play } = props;
	const story = group.stories[index];
	const canHold = useSwitch('isStoriesPauseEnabled');
	// Several stories may share a picture, which then loads only once.
	const [loadedUrls, setLoadedUrls] = useState<readonly string[]>([]);
	if (!story) return null;
	const isLoaded = loadedUrls.includes(story.image_url);
	return (
		<View aria-hidden={!isCurrent} style={styles.page}>
			<GestureDetector gesture={touchGesture(canHold, props)}>
				<View aria-hidden={isSpoken} collapsable={false} style={styles.page}>
					<StoryView
						isLoaded={isLoaded}
						onImageLoaded={() => setLoadedUrls((urls) => [...urls, story.image_url])}
						story={story}
						top={top + storiesProgressbarHeight + storiesUserViewHeight}
					/>
				</View>
			</GestureDetector>
			<View style={[styles.head, { top }]}>
				<ProgressArray
					{...play}
					count={group.stories.length}
					hasBegun={isCurrent && isLoaded}
					index={index}
				/>
				<StoryHeaderView
					group={group}
					isCurrent={isCurrent}
					isSpoken={isSpoken}
					onClosePress={onClose}
					payloadType={story.payload.type}
				/>
			</View>
			{!!story.readmore_url && (
				<View style={[styles.foot, { bottom: Math.max(25, bottom) }]}>
					<Readmore isCurrent={isCurrent} onReadMore={onReadMore} />
				</View>
			)}
		</View>
	);
}

/** Milliseconds until a touch counts as a hold. */
const HOLD = 300;
/** Points that the finger may move during a hold or tap. */
const DRIFT = 30;

function touchGesture(canHold: boolean, { onHold, onTap }: Pick<Props, 'onHold' | 'onTap'>) {
	const hold = Gesture.LongPress()
		.enabled(canHold)
		.minDuration(HOLD)
		.maxDistance(DRIFT)
		.runOnJS(true)
		.onStart(() => onHold(true))
		.onEnd(() => onHold(false));
	const tap = Gesture.Tap()
		.maxDuration(HOLD)
		.maxDistance(DRIFT)
		.runOnJS(true)
		.onEnd(({ absoluteX }, isDone) => {
			if (isDone) onTap(absoluteX);
		});
	return Gesture.Exclusive(hold, tap);
}

const styles = StyleSheet.create({
	page: { flex: 1 },
	head: { left: 0, pointerEvents: 'box-none', position: 'absolute', right: 0 },
	foot: { left: 0, pointerEvents: 'box-none', position: 'absolute', right: 0 },
});
