/*
 * Keeps the position in the stories as one state value, from which each move computes the next
 * through the functions of `StoriesState`. Moving on from a position without a successor closes
 * the viewer instead. Two reasons to stand still are returned separately: `isPaused` is set
 * through `hold`, while `isAway` is derived from focus, app state, screen reader and an open link.
 * So coming back from the background doesn't end a pause.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import { Config } from '@/core/config/Config';
import { appState } from '@/platform/device/appState';
import { links } from '@/platform/links/links';
import {
	currentStory,
	getStories,
	nextStory,
	openStories,
	previousStory,
	type StoriesState,
	showGroup,
} from '../../../model/stories/StoriesState';
import type { StoryGroup } from '../../../model/stories/StoryGroup';
import { preloadPictures } from '../preloadPictures';
import { useScreenReader } from './useScreenReader';

/** The number of stories whose pictures are preloaded. */
const AHEAD = 5;

interface Options {
	initialUserIndex: number;
	isInitiallyPaused: boolean;
	onClose: () => void;
}

/** Controls which story is shown, and whether it plays. */
export function useStories(
	groups: readonly StoryGroup[],
	{ initialUserIndex, isInitiallyPaused, onClose }: Options,
) {
	const [state, setState] = useState(() => openStories(groups, initialUserIndex));
	const [isPaused, setPaused] = useState(isInitiallyPaused);
	const [isOpeningLink, setOpeningLink] = useState(false);
	const isOnTop = useIsFocused();
	const isSpoken = useScreenReader();
	const isLeft = useSyncExternalStore(appState.subscribe, appState.get) === 'background';

	const { currentUserIndex, storyIndices } = state;
	// A group without a stored index counts as standing at its first story.
	const shownIndex = storyIndices[currentUserIndex] ?? 0;
	useEffect(() => {
		// With index 2 shown, the request starts at index 3 and is limited to 5 stories.
		const next = {
			userIndex: currentUserIndex,
			userStoryIndex: shownIndex + 1,
			limit: AHEAD,
		};
		preloadPictures(getStories(groups, next));
	}, [groups, currentUserIndex, shownIndex]);

	const goTo = (next: StoriesState | undefined) => {
		if (next) setState(next);
		else onClose();
	};
	return {
		currentUserIndex,
		storyIndices,
		isPaused,
		isSpoken,
		isAway: isOpeningLink || !isOnTop || isLeft || isSpoken,
		hold: setPaused,
		next: () => goTo(nextStory(groups, state)),
		previous: () => setState(previousStory(state)),
		showGroup(index: number) {
			if (index === currentUserIndex) return;
			setState(showGroup(state, index));
			// Swiping to another group also ends a pause.
			setPaused(false);
		},
		async openLink() {
			const url = currentStory(groups, state)?.readmore_url;
			if (!url || isOpeningLink) return;
			AnalyticsHelper.addTapButtonEvent('read_more', 'Stories', { value: url });
			// Set before waiting, so that `isAway` holds while the page is open and further taps
			// are ignored.
			setOpeningLink(true);
			await openStoryLink(url);
			setOpeningLink(false);
			setPaused(false);
		},
	};
}

/** For pages inside the app, resolves when the user has closed them. */
async function openStoryLink(url: string) {
	// Addresses with another scheme, such as mailto, go to `links` whatever the setting says.
	const staysInApp =
		url.startsWith('http') && !Config.getBooleanValue('isStoriesExternalBrowserEnabled');
	if (staysInApp) await InAppBrowser.open(url);
	else await links.open(url).catch(() => {});
}
