import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { useAnnouncedValue } from '@/contexts/session';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { Router } from '@/core/backend/Router';
import { EVENTS_AUTH_DID_CHANGE } from '@/core/constants/topics';
import { watchSession } from '@/core/storage/LocalDataStorage';
import { emailValidator } from '@/core/text/validators';
import { User } from '@/core/user/User';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { keyboard } from '@/platform/screen/keyboard';
import { useSettledText } from '@/ui/forms/SearchField';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';
import { emailQuery, saveProfile, verifyEmail } from '../../data/profile/profile';
import { useIsChanging } from '../../data/useListChange';
import {
	afterSaving,
	changedValues,
	changesOf,
	type EmailState,
	formOf,
	type ProfileField,
	startEdit,
	withSaved,
} from '../../model/profile/profileForm';

const { alerts, profile } = LocalizedStrings;
const texts = profile.preferences.verifyEmail;

/** Shared by the requests of the form's buttons, only one of which is sent at a time. */
const mutationKey = ['USER_UPDATE_PROFILE'];

/** The state and the actions of the profile form. */
export function useProfile() {
	const showOutcome = useShowOutcome();
	const [edit, setEdit] = useState(() => startEdit(formOf(User.getPreferences())));
	const { saved, typed } = edit;
	const email = useEmailState(typed.email, saved.email);
	const changes = changesOf(edit, email);

	// The screen may have been closed and opened again during a save. Its result is loaded afterwards.
	const isBusy = useIsChanging(mutationKey);
	const hasSaved = useRef(false);
	useEffect(() => {
		if (isBusy || hasSaved.current) return;
		const isSameSession = watchSession();
		User.fetchUserInfo().then(({ success, user }) => {
			// A reply that arrives after a save may still contain the old values.
			const isUsable = success && isSameSession() && !hasSaved.current;
			if (isUsable && user) setEdit((now) => withSaved(now, formOf(user)));
		});
	}, [isBusy]);

	const cache = useQueryClient();
	// A second quick tap can arrive before the loading screen covers the buttons.
	const isSending = () => cache.isMutating({ mutationKey }) > 0;
	const saving = useMutation({
		mutationKey,
		mutationFn: saveProfile,
		onSuccess() {
			recordSave(undefined, 'ok');
			hasSaved.current = true;
			setEdit(afterSaving);
			User.fetchUserInfo();
		},
		onError(error) {
			const message = Router.printableErrorMessage(error);
			showOutcome(() => AlertHelper.showInfo(alerts.error, message));
			AnalyticsHelper.handleError('RequestType.USER_UPDATE_PROFILE / _didTapSave', error);
			recordSave({ reason: error.message }, 'fail');
		},
	});
	const verification = useVerification(typed.email);

	return {
		values: typed,
		/** The error of a field. Unchanged fields have none. */
		errorOf: (field: ProfileField) => changes.get(field),
		change: (field: ProfileField, value: string) =>
			setEdit((now) => ({ ...now, typed: { ...now.typed, [field]: value } })),
		canSave: changes.size > 0 && [...changes.values()].every((error) => !error),
		isBusy,
		save() {
			if (isSending()) return;
			recordSave();
			keyboard.dismiss();
			saving.mutate(changedValues(edit));
		},
		verify() {
			if (!isSending()) verification.mutate();
		},
	};
}

const recordSave = (parameters?: { reason: string }, result?: string) =>
	AnalyticsHelper.addTapButtonEvent('save', 'Preferences', parameters, result);

const signsInByEmail = () => User.getPreferences()?.source === 'tarvolin';

/** Checks the typed address after each pause in typing, and repeatedly until it is confirmed. */
function useEmailState(typed: string, saved: string): EmailState {
	const settled = useSettledText(typed);
	const isNew = settled !== '' && settled !== saved && emailValidator(settled);
	const { data } = useQuery({ ...emailQuery(settled), enabled: isNew });
	// Only users who sign in with their e-mail address need one.
	const isNeeded = useAnnouncedValue(EVENTS_AUTH_DID_CHANGE, signsInByEmail);
	if (typed === '') return { isVerified: !isNeeded };
	return (settled === typed && data) || { isVerified: false };
}

/** Sends an e-mail to confirm the address. `useEmailState` notices the confirmation. */
function useVerification(email: string) {
	const cache = useQueryClient();
	const showOutcome = useShowOutcome();
	const tell = (title: string, text: string) =>
		showOutcome(() => AlertHelper.showInfo(title, text));
	return useMutation({
		mutationKey,
		mutationFn: () => verifyEmail(email),
		onSuccess({ sent, verified, message }) {
			if (sent) tell(alerts.warningTitle, texts.success);
			else if (verified) cache.setQueryData(emailQuery(email).queryKey, { isVerified: true });
			else tell(alerts.warningTitle, message || texts.failure);
		},
		onError(error) {
			AnalyticsHelper.handleError('RequestType.USER_UPDATE_PROFILE / verifyEmail', error);
			tell(alerts.error, texts.failure);
		},
	});
}
