import { useEffect, useEffectEvent } from 'react';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { AlertHelper } from './AlertHelper';
import { useShowOutcome } from './afterPopup';

/**
 * Explains why a screen has no content. The answer closes the screen, unless the content has loaded
 * behind the message since: failed queries run again when the connection returns.
 */
export function useFailureMessage(hasFailed: boolean, textOf: () => string, close?: () => void) {
	const showOutcome = useShowOutcome();
	const leave = useEffectEvent(() => {
		if (hasFailed) close?.();
	});
	const explain = useEffectEvent(() => {
		const text = textOf();
		showOutcome(() => AlertHelper.showInfo(LocalizedStrings.alerts.error, text, () => leave()));
	});
	useEffect(() => {
		if (hasFailed) explain();
	}, [hasFailed]);
}
