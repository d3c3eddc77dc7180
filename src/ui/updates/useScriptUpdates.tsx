import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { scriptUpdates } from '@/platform/scriptUpdates';
import { AlertHelper } from '../popups/AlertHelper';
import { useShowOutcome } from '../popups/afterPopup';
import { CodePushUpdateScreen } from './CodePushUpdateScreen';
import { useCodePush } from './useCodePush';

/**
 * Belongs to the app's first screen: looks for newer scripts, offers once to restart into them, and lets the
 * app restart only while that screen is in front. Tells whether they are being downloaded.
 */
export function useScriptUpdates(): boolean {
	const { downloadingUpdate, isUpdateReady } = useCodePush();
	const isFocused = useIsFocused();
	const showOutcome = useShowOutcome();
	const wasOffered = useRef(false);

	useFocusEffect(
		useCallback(() => {
			scriptUpdates.allowRestarts();
			return scriptUpdates.disallowRestarts;
		}, []),
	);

	useEffect(() => {
		if (!isFocused || !isUpdateReady || wasOffered.current) return;
		wasOffered.current = true;
		showOutcome(() => AlertHelper.showCustom(<CodePushUpdateScreen />, 'bottom', true));
	}, [isFocused, isUpdateReady, showOutcome]);

	return downloadingUpdate;
}
