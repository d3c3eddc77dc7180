import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { scriptUpdates } from '@/platform/services/scriptUpdates';
import { AlertHelper } from '../popups/AlertHelper';
import { useShowOutcome } from '../popups/afterPopup';
import { CodePushUpdateScreen } from './CodePushUpdateScreen';
import { updateScripts } from './updateScripts';

/** Checks once for an update of the JavaScript bundle, then downloads and installs it. */
export function useCodePush() {
	const [downloadingUpdate, setDownloadingUpdate] = useState(false);
	const [isUpdateReady, setIsUpdateReady] = useState(false);

	useEffect(() => {
		updateScripts({
			onStatus(status) {
				setDownloadingUpdate(status === 'downloading');
				if (status === 'installed') setIsUpdateReady(true);
			},
			onProgress(receivedBytes, totalBytes) {
				if (receivedBytes === totalBytes) setDownloadingUpdate(false);
			},
		});
	}, []);

	return { downloadingUpdate, isUpdateReady };
}

/**
 * For the app's first screen: checks for an update, offers a restart once, and allows restarts only
 * while that screen is in front. Returns whether an update is being downloaded.
 */
export function useScriptUpdates(): boolean {
	const { downloadingUpdate, isUpdateReady } = useCodePush();
	const isFocused = useIsFocused();
	const showOutcome = useShowOutcome();
	const wasOffered = useRef(false);

	// Runs before the offer below, which takes the focus away again.
	useEffect(() => {
		if (!isFocused) return;
		scriptUpdates.allowRestarts();
		return scriptUpdates.disallowRestarts;
	}, [isFocused]);

	useEffect(() => {
		if (!isFocused || !isUpdateReady || wasOffered.current) return;
		wasOffered.current = true;
		showOutcome(() => AlertHelper.showCustom(<CodePushUpdateScreen />, 'bottom', true));
	}, [isFocused, isUpdateReady, showOutcome]);

	return downloadingUpdate;
}
