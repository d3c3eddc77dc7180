import { useEffect, useEffectEvent } from 'react';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AlertHelper } from './AlertHelper';
import { useShowOutcome } from './afterPopup';

/**
 * Explains why a screen has no content. The answer closes the screen. Failed queries run again when
 * the connection returns: if the content has loaded since, the message isn't shown any more, and its
 * answer closes nothing.
 */
export function useFailureMessage(hasFailed: boolean, textOf: () => string, close?: () => void) {
	const showOutcome = useShowOutcome();
	const leave = useEffectEvent(() => {
		if (hasFailed) close?.();
	});
	const show = useEffectEvent(() => {
		if (hasFailed) AlertHelper.showInfo(LocalizedStrings.alerts.error, textOf(), () => leave());
	});
	const explain = useEffectEvent(() => showOutcome(() => show()));
	useEffect(() => {
		if (hasFailed) explain();
	}, [hasFailed]);
}
