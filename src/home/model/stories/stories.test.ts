/*
 * Checks how story groups are read from a reply, walked through story by story, reordered for a
 * linked activity and paged by dragging. The small builders put each story's name into its picture
 * name, so expectations can compare short strings instead of whole objects.
 */
import {
	currentStory,
	getStories,
	nextStory,
	openStories,
	pageAfterDrag,
	previousStory,
	startWithTour,
} from './StoriesState';
import { readStories, type StoryGroup, type StoryPayload } from './StoryGroup';

const activity = (name: string): StoryPayload => ({
	type: 'activity',
	name,
	description: '',
	price: 9,
});
const story = (name: string) => ({ image_url: `${name}.jpg`, payload: activity(name) });
/**
 * With a title alone this makes a group without stories, which the first reading case expects to
 * be dropped.
 */
const group = (title: string, ...names: string[]): StoryGroup => ({
	title,
	image_url: '',
	stories: names.map(story),
});
const groups = [group('A', 'a1', 'a2'), group('B', 'b1', 'b2', 'b3'), group('C', 'c1')];
const initials = (stories: StoryGroup['stories']) => stories.map(({ image_url }) => image_url[0]);

// An unsupported, missing or wholly absent reply content gives an empty list, not an error.
test.each<[Parameters<typeof readStories>[0], string[]]>([
	[{ version: 1, stories: [group('A', 'a1'), group('empty'), group('C', 'c1'), null] }, ['A', 'C']],
	[{ version: 2, stories: groups }, []],
	[{ stories: groups }, []],
	[{}, []],
])('reads groups with stories from a supported version', (reply, titles) => {
	expect(readStories(reply).map(({ title }) => title)).toEqual(titles);
});

test('leaves out a damaged story, and keeps one of an unknown type', () => {
	// Parsed from text because the type checker would refuse these entries. An odd price, here an
	// object, doesn't cost the hotel its place.
	const sent = JSON.parse(
		`[null, {"payload": {"type": "hotel"}}, {"image_url": "1", "payload": {"type": "flight", "src_city": "Oslo"}},
		{"image_url": "2", "payload": {"type": "video"}}, {"image_url": "3", "payload": {"type": "hotel", "name": "Inn", "price": {}}}]`,
	);
	const [read] = readStories({ version: 1, stories: [{ title: 'A', stories: sent }] });
	expect(read?.stories.map(({ payload }) => payload.type)).toEqual(['unknown', 'hotel']);
	expect(console.warn).toHaveBeenCalledWith('Unsupported payload type: video');
	// jest.mocked only changes the type, so console.warn has to be a mock before this runs.
	jest.mocked(console.warn).mockClear();
});

test('moves between stories and groups, and returns to where each group was left', () => {
	const told = [];
	// Ends when nextStory returns nothing after c1.
	for (
		let state: ReturnType<typeof nextStory> = openStories(groups, 0);
		state;
		state = nextStory(groups, state)
	) {
		told.push(currentStory(groups, state)?.image_url);
	}
	expect(told).toEqual(['a1.jpg', 'a2.jpg', 'b1.jpg', 'b2.jpg', 'b3.jpg', 'c1.jpg']);

	const first = openStories(groups, 0);
	expect(previousStory(first)).toBe(first);
	const second = nextStory(groups, first) ?? first;
	const nextGroup = nextStory(groups, second) ?? first;
	// From a1 to a2 to b1, then back: group A resumes at a2, not at its start.
	expect(currentStory(groups, previousStory(nextGroup))?.image_url).toBe('a2.jpg');
});

// Position 2 in B gives b3, then c1, and stops below the limit. Position 1 in C is past its only
// story.
test.each([
	[{ userIndex: 1, userStoryIndex: 2, limit: 5 }, 'bc'],
	[{ userIndex: 0, userStoryIndex: 1, limit: 2 }, 'ab'],
	[{ userIndex: 2, userStoryIndex: 1, limit: 5 }, ''],
])('the next stories continue in the next group: %j', (window, letters) => {
	expect(initials(getStories(groups, window)).join('')).toBe(letters);
});

test('an activity from a link comes first, only in the first group', () => {
	const tours = [group('A', 'Boat', 'Old Town', 'Café Walk'), group('B', 'Ski')];
	const firstNames = (tour?: string) =>
		startWithTour(tours, tour).map(({ stories }) => stories[0]?.image_url);
	// The slug matches despite the accent, capitals and space.
	expect(firstNames('cafe-walk')).toEqual(['Café Walk.jpg', 'Ski.jpg']);
	expect(startWithTour(tours, 'cafe-walk')[0]?.stories[1]?.image_url).toBe('Boat.jpg');
	expect(firstNames('ski')).toEqual(['Boat.jpg', 'Ski.jpg']);
	expect(firstNames()).toEqual(['Boat.jpg', 'Ski.jpg']);
});

// Forwards, 95 points are too few and 100 enough; backwards, 95 already turn the page. A drag of
// 500 passes two pages, and the ends hold at 0 and 3.
test.each([
	[1, -100, 2],
	[1, -90, 1],
	[1, -95, 1],
	[1, 100, 0],
	[1, 95, 0],
	[1, -500, 3],
	[0, 300, 0],
	[3, -300, 3],
])('page %i, 390 points wide, dragged by %i snaps to page %i', (page, dragged, rest) => {
	expect(pageAfterDrag(page, dragged, 390, 4)).toBe(rest);
});
