import { swapInArray } from '@/core/collections';
import { convertToSlugName } from '@/core/text/slugs';
import type { StoryGroup, StoryItem } from './StoryGroup';

type Groups = readonly StoryGroup[];

/** How far somebody is with the stories. */
export interface StoriesState {
	/** The group on show. */
	currentUserIndex: number;
	/** For each group the story that it shows, also when it is returned to. */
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

/** One story on, in the next group after the last of this one; undefined when all is told. */
export function nextStory(groups: Groups, state: StoriesState): StoriesState | undefined {
	const { currentUserIndex: group, storyIndices } = state;
	const last = (groups[group]?.stories.length ?? 0) - 1;
	if ((storyIndices[group] ?? 0) < last) return moveBy(state, 1);
	return group + 1 < groups.length ? showGroup(state, group + 1) : undefined;
}

/** One story back; before the first of a group the group before it, as it was left. */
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

/** The stories of all groups one after the other, or so many of them from one on. */
export function getStories(groups: Groups, window?: Window): readonly StoryItem[] {
	const all = groups.flatMap(({ stories }) => stories);
	if (!window) return all;
	const before = groups.slice(0, window.userIndex).flatMap(({ stories }) => stories).length;
	const start = before + window.userStoryIndex;
	return all.slice(start, start + window.limit);
}

/** A link can ask for an activity by the slug of its name: then the first group begins with it. */
export function startWithTour(groups: Groups, tour: string | undefined): Groups {
	const [first, ...others] = groups;
	if (!first || !tour) return groups;
	const stories = [...first.stories];
	const isAskedFor = ({ payload }: StoryItem) =>
		payload.type === 'activity' && convertToSlugName(payload.name) === tour;
	swapInArray(stories, stories.findIndex(isAskedFor), 0);
	return [{ ...first, stories }, ...others];
}

/** Points that a page is carried on when the finger lets it go. */
const CARRY = 100;

/** The page that comes to rest after the one on show was dragged by so many points; to the left is below 0. */
export function pageAfterDrag(page: number, dragged: number, width: number, count: number) {
	'worklet';
	const target = page - (dragged + (dragged > 0 ? CARRY : -CARRY)) / width;
	return Math.min(count - 1, Math.max(0, Math.ceil(target - 0.5)));
}
