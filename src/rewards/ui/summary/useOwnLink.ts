/*
 * Holds the text of the name field and turns one tap into a save, if needed, followed by the share
 * sheet. Typed text takes precedence over the stored name, and `accountName` reduces either to the
 * name that is compared, saved and shared.
 */
import { useRoute } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { delay } from '@/core/delay';
import { showShareSheet } from '@/core/sharing/showShareSheet';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { isScreenOpen, useRefreshOnFocus } from '@/navigation/navigation';
import { keyboard } from '@/platform/screen/keyboard';
import { usernameQuery, useSaveUsername } from '../../data/username';
import { accountName } from '../../model/accountName';
import { referralLink } from '../../model/referralLink';

const { rewards: texts } = LocalizedStrings;

/** Milliseconds until the keyboard has closed. */
const keyboardTime = 100;

const recordTap = (name: string) => AnalyticsHelper.addTapButtonEvent(name, 'Summary');

/** The user's personal link. A changed name is saved before the link is shared. */
export function useOwnLink() {
	// Identifies this very screen, to check after waiting that it is still open.
	const { key } = useRoute();
	const { data: saved, isError, refetch } = useQuery(usernameQuery);
	const { mutateAsync: save, isPending } = useSaveUsername();
	const [typed, setTyped] = useState<string>();
	const [isTaken, setTaken] = useState(false);
	useRefreshOnFocus(() => {
		if (isError) refetch();
	});

	// An emptied field is '' and stays empty; only an untouched one, undefined, falls back to the
	// stored name.
	const username = typed ?? saved ?? '';
	const name = accountName(username);
	const isNew = typed !== undefined && name !== saved;

	const change = (text: string) => {
		setTyped(text);
		setTaken(false);
	};
	const saveNew = async () => {
		recordTap('save_share_link');
		// Three outcomes: true is saved, false is refused and marks the name as taken, undefined
		// is a failed request and marks nothing.
		const isSaved = await save(name).catch(() => undefined);
		setTaken(isSaved === false);
		return isSaved === true;
	};
	const saveAndShare = async () => {
		if (!name) return;
		// The field shows the link's address, so it must end in the name that is shared.
		if (typed !== undefined) setTyped(name);
		keyboard.dismiss();
		if (!isNew) {
			recordTap('share_link');
			await delay(keyboardTime)(undefined);
		} else if (!(await saveNew())) return;
		// The user may have left during the wait. `name` belongs to the render that was tapped, so
		// later typing doesn't change what is shared.
		if (isScreenOpen(key)) share(name);
	};
	return {
		username,
		change,
		isNew,
		/** Whether the name belongs to another user. */
		isTaken,
		isSaving: isPending,
		canShare: isNew ? name !== '' : saved !== undefined,
		saveAndShare,
	};
}

function share(username: string) {
	recordTap('share');
	showShareSheet(
		{
			message: texts.socialShareContent,
			subject: texts.socialShareWindowTitle,
			url: referralLink(username),
		},
		{ shorten: false },
	);
}
