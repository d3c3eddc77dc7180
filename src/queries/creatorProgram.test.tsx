/*
 * The hooks run against a faked Router: answer sets the replies by request type, draw renders a
 * hook with a cache and a session, and sent lists the requested types. Replies and the switch are
 * set before draw, since a hook may send its request as soon as it is rendered.
 */
import { WithCache } from '@test/renderScreen';
import { renderHook, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { UserAuthStateContext } from '@/contexts/session';
import { Router } from '@/core/backend/Router';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { DEFAULT_SPONSORED_TIERS } from '@/core/user/SponsoredProgram';
import { useIsTokTokLinked, useSponsoredAPI, useSponsoredAPITiers } from './creatorProgram';

const requestJSON = jest.spyOn(Router, 'requestJSON');
const sent = () => requestJSON.mock.calls.map(([type]) => type);

function answer(replies: Record<string, object>) {
	// Also forgets earlier calls, so sent() starts from nothing in each test that calls answer.
	requestJSON.mockReset();
	requestJSON.mockImplementation(async (type) => replies[type] ?? {});
}

function draw<Result>(hook: () => Result, isTikTokLinked = false) {
	const wrapper = ({ children }: PropsWithChildren) => (
		<WithCache>
			<UserAuthStateContext value={{ isLoggedIn: true, isTikTokLinked }}>
				{children}
			</UserAuthStateContext>
		</WithCache>
	);
	return renderHook(hook, { wrapper }).result;
}

const linkByName = (isTikTokFallbackEnabled: boolean) =>
	LocalDataStorage.setConfigOverrides({ isTikTokFallbackEnabled });

// While linking by name is on, the session's own flag has no say: an empty name means unlinked
// although the session says true.
test.each([
	['an unverified name', { username: 'ann', verified: false }, false, true],
	['no name', { username: '' }, true, false],
])('linked by name, with %s', async (_, reply, isTikTokLinked, isLinked) => {
	linkByName(true);
	answer({ TIKTOK_FALLBACK: reply });
	const result = draw(useIsTokTokLinked, isTikTokLinked);
	await waitFor(() => expect(result.current).toBe(isLinked));
	expect(sent()).toEqual(['TIKTOK_FALLBACK']);
});

// The switch turns the query off, so the session's flag is there at the first render and nothing
// has to be awaited.
test('linked by signing in: the name isn’t requested', () => {
	linkByName(false);
	answer({ TIKTOK_FALLBACK: { username: '' } });
	expect(draw(useIsTokTokLinked, true).current).toBe(true);
	expect(sent()).toEqual([]);
});

test('damaged parts of a programme are left out, the rest stays', async () => {
	answer({
		TIKTOK_SPONSORED: {
			summary: { views: 12, credits: null },
			tiers: [{ tier: 1, credits: 30 }, null, { tier: 'many' }],
			tiktok: { sso: true },
			// Lists with gaps come as objects.
			posts: { 0: null, 1: { link: 'a', views: null }, 3: { views: '5', valid: null } },
		},
	});
	const result = draw(useSponsoredAPI);
	await waitFor(() => expect(result.current.data).toBeDefined());
	// A null credit is dropped from the summary, and so are tiers without a numeric level. Of the
	// posts only the last stays: its views "5" become 5, and its missing texts become empty.
	expect(result.current.data).toEqual({
		summary: { views: 12 },
		tiers: [{ tier: 1, credits: 30 }],
		tiktok: { sso: true },
		posts: [{ link: '', thumbnail: '', views: 5 }],
	});
});

// Only a missing list falls back to the default tiers. An empty one is a valid answer and stays
// empty.
test.each([
	['nothing', {}, DEFAULT_SPONSORED_TIERS],
	['no tiers', { tiktok: { sso: false } }, DEFAULT_SPONSORED_TIERS],
	['an empty list of tiers', { tiktok: { sso: false }, tiers: [] }, []],
])('the tiers of a reply with %s', async (_, reply, ladder) => {
	answer({ TIKTOK_SPONSORED: reply });
	// Both hooks use the same query, so the end of the programme's fetch also settles the tiers.
	const result = draw(() => ({ program: useSponsoredAPI(), tiers: useSponsoredAPITiers().data }));
	expect(result.current.tiers).toBe(DEFAULT_SPONSORED_TIERS);
	await waitFor(() => expect(result.current.program.isFetching).toBe(false));
	expect(result.current.tiers).toEqual(ladder);
	jest.mocked(console.warn).mockClear();
});
