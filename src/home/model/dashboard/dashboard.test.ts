/*
 * Checks which sections the dashboard shows and how their keys are formed. Lists are written as
 * names separated by spaces, so input and expected result compare as plain strings, and each row
 * of the table overrides only the facts that matter to it.
 */
import type { DashboardSection } from '@/core/config/dashboardSections';
import { DefaultDashboardSections } from '@/core/config/dashboardSections';
import { keyOfSection, updateConfig } from './dashboardRules';

/**
 * Splitting '' gives one empty name, which is dropped here so that the row with news alone starts
 * from an empty list.
 */
const listOf = (names: string): DashboardSection[] =>
	names.split(' ').flatMap((name) => (name ? { name } : []));

/**
 * The first row expects no change, so the default list must contain `banner_news` and lack
 * `tarvguesser`.
 */
const usual = DefaultDashboardSections.map(({ name }) => name).join(' ');
const nobody = { isLoggedIn: false, hasGame: false, hasNews: false };

test.each([
	['the usual list', usual, { hasNews: true }, usual],
	['a signed-in user', usual, { isLoggedIn: true }, usual.replace('banner_medium ', '')],
	[
		'news that the list lacks',
		'flight_deals tiktok banner_guarantee shortcuts',
		{ hasNews: true },
		'flight_deals banner_news shortcuts',
	],
	['no news', 'flight_deals tiktok banner_guarantee', {}, 'flight_deals tiktok banner_guarantee'],
	['news alone', '', { hasNews: true }, 'banner_news'],
	['the game', 'tarvguesser shortcuts', { hasGame: true }, 'tarvguesser shortcuts'],
	['the game while it is off', 'tarvguesser shortcuts', {}, 'shortcuts'],
])('%s', (_, listed, facts, shown) => {
	const sections = updateConfig(listOf(listed), { ...nobody, ...facts });
	expect(sections.map(({ name }) => name).join(' ')).toBe(shown);
});

test('inserting a section above keeps the keys of the others, even of a repeated one', () => {
	const keysOf = (sections: DashboardSection[]) =>
		sections.map((_, index) => keyOfSection(sections, index));
	expect(keysOf(listOf('stories shortcuts stories'))).toEqual([
		'stories',
		'shortcuts',
		'stories 1',
	]);
	// The new section moves the others by one index, but a key counts only earlier sections of the
	// same name.
	expect(keysOf(listOf('tiktok stories shortcuts stories')).slice(1)).toEqual([
		'stories',
		'shortcuts',
		'stories 1',
	]);
});
