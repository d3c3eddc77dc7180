import { swapInArray } from '@/core/collections';
import { convertToSlugName } from '@/core/text/slugs';
import type { StoryGroup, StoryItem } from './StoryGroup';

type Groups = readonly StoryGroup[];

/** The user's position in the stories. */
export interface StoriesState {
	/** The index of the current group. */
	currentUserIndex: number;
	/** The current story of each group, kept while another group is shown. */
	storyIndices: readonly number[];
}

export const openStories = (groups: Groups, currentUserIndex: number): StoriesState => ({
	currentUserIndex,
	storyIndices: groups.map(() => 0),
});

export const currentStory = (groups: Groups, state: StoriesState): StoryItem | undefined =>
	groups[state.currentUserIndex]?.stories[state.storyIndices[state.currentUserIndex] ?? 0];

export const showGroup = (state: StoriesState, currentUserIndex: number): StoriesState => ({
	...state,
	currentUserIndex,
});

const moveBy = (state: StoriesState, steps: 1 | -1): StoriesState => ({
	...state,
	storyIndices: state.storyIndices.map((story, group) =>
		group === state.currentUserIndex ? story + steps : story,
	),
});

/** Moves to the next story or group; undefined after the last story. */
export function nextStory(groups: Groups, state: StoriesState): StoriesState | undefined {
	const { currentUserIndex: group, storyIndices } = state;
	const last = (groups[group]?.stories.length ?? 0) - 1;
	if ((storyIndices[group] ?? 0) < last) return moveBy(state, 1);
	return group + 1 < groups.length ? showGroup(state, group + 1) : undefined;
}

/**
 * Moves to the previous story. Before the first story of a group it returns to where the previous
 * group was left.
 */
export function previousStory(state: StoriesState): StoriesState {
	const { currentUserIndex: group, storyIndices } = state;
	if ((storyIndices[group] ?? 0) > 0) return moveBy(state, -1);
	return group > 0 ? showGroup(state, group - 1) : state;
}

interface Window {
	userIndex: number;
	userStoryIndex: number;
	limit: number;
}

/** The stories of all groups in one list, or the part of it that `window` selects. */
export function getStories(groups: Groups, window?: Window): readonly StoryItem[] {
	const all = groups.flatMap(({ stories }) => stories);
	if (!window) return all;
	const before = groups.slice(0, window.userIndex).flatMap(({ stories }) => stories).length;
	const start = before + window.userStoryIndex;
	return all.slice(start, start + window.limit);
}

/** Moves the activity with this slug, from a link, to the start of the first group. */
export function startWithTour(groups: Groups, tour: string | undefined): Groups {
	const [first, ...others] = groups;
	if (!first || !tour) return groups;
	const stories = [...first.stories];
	const isAskedFor = ({ payload }: StoryItem) =>
		payload.type === 'activity' && convertToSlugName(payload.name) === tour;
	swapInArray(stories, stories.findIndex(isAskedFor), 0);
	return [{ ...first, stories }, ...others];
}

/** Points that a page continues to move when it is released. */
const CARRY = 100;

/** The page to snap to after a drag. `dragged` is in points, negative to the left. */
export function pageAfterDrag(page: number, dragged: number, width: number, count: number) {
	'worklet';
	const target = page - (dragged + (dragged > 0 ? CARRY : -CARRY)) / width;
	return Math.min(count - 1, Math.max(0, Math.ceil(target - 0.5)));
}
