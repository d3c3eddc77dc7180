/*
 * Runs `useOwnLink` in a component that draws nothing and checks its result through the shared
 * `link`. Spies stand in for the share sheet, the backend request and the user info, which stays
 * pending until a test answers it. Each test thus decides whether typing, saving or the stored
 * name comes first.
 */
import { renderScreen } from '@test/renderScreen';
import { act, waitFor } from '@testing-library/react';
import { Router } from '@/core/backend/Router';
import { User } from '@/core/user/User';
import type { UserInfoResponse } from '@/core/user/userInfo';
import { shareSheet } from '@/platform/links/shareSheet';
import { useOwnLink } from './useOwnLink';

let link: ReturnType<typeof useOwnLink>;
/**
 * Replaces `link` on each render, so tests must read it again after every step; a copy taken
 * earlier would be out of date.
 */
function Summary() {
	link = useOwnLink();
	return null;
}

const share = jest.spyOn(shareSheet, 'open');
const save = jest.spyOn(Router, 'requestJSON');
let answerUserInfo: (info: UserInfoResponse) => Promise<void>;

beforeEach(() => {
	share.mockReset().mockResolvedValue('shared');
	save.mockReset().mockResolvedValue({ success: true });
	jest.spyOn(User, 'fetchUserInfo').mockReturnValue(
		new Promise((resolve) => {
			answerUserInfo = (info) => act(async () => resolve(info));
		}),
	);
	renderScreen({ Summary });
});

const known = (username: string | null) => answerUserInfo({ success: true, user: { username } });
const type = (text: string) => act(async () => link.change(text));
const tap = () => act(async () => link.saveAndShare());

test('a late user info does not overwrite a typed name', async () => {
	expect(link).toMatchObject({ username: '', canShare: false });
	await type('ann');
	await known('bob');
	expect(link).toMatchObject({ username: 'ann', isNew: true });
	// Phones add a blank after a suggested word.
	await type('bob ');
	// Without its blank the name equals the stored one, so the tap shares and saves nothing.
	expect(link.isNew).toBe(false);
	await tap();
	expect(save).not.toHaveBeenCalled();
	expect(String(share.mock.calls[0]?.[0].message)).toMatch(/\/r\/bob$/);
});

test('saves and shares a new name, and ignores an older user info', async () => {
	await type('@ann/x?y ');
	await tap();
	await known('bob');
	expect(save.mock.calls).toEqual([['USER_UPDATE_INFO', { username: 'ann/x?y' }]]);
	expect(link).toMatchObject({ username: 'ann/x?y', isNew: false, canShare: true });
	// The slash and the question mark are escaped, so the whole name stays one part of the path.
	expect(String(share.mock.calls[0]?.[0].message)).toMatch(/\/r\/ann%2Fx%3Fy$/);
});

// A refusal marks the name as taken; a lost request says nothing about the name and leaves the
// mark off.
test.each([
	['refused', { success: false, message: 'No' }, true],
	['lost', undefined, false],
])('a name that is %s is not shared', async (_, reply, isTaken) => {
	await known('null');
	await waitFor(() => expect(link).toMatchObject({ username: '', canShare: true }));
	await type('ann');
	if (reply) save.mockResolvedValue(reply);
	else save.mockRejectedValue(new Error('Timeout'));
	await tap();
	expect(link).toMatchObject({ username: 'ann', isNew: true, isTaken });
	expect(share).not.toHaveBeenCalled();
	jest.mocked(console.warn).mockClear();
	await type('anna');
	expect(link.isTaken).toBe(false);
});
