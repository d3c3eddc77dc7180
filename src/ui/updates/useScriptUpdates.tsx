import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { UpdateOptions } from '@/platform/contracts/ScriptUpdates';
import { scriptUpdates } from '@/platform/scriptUpdates';
import { AlertHelper } from '../popups/AlertHelper';
import { useShowOutcome } from '../popups/afterPopup';
import { CodePushUpdateScreen } from './CodePushUpdateScreen';

/** Looks once for newer scripts, downloads and installs them, and tells how far that is. */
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

async function updateScripts(listeners: Pick<UpdateOptions, 'onStatus' | 'onProgress'>) {
	const deploymentKey = await readChosenDeployment();
	try {
		await scriptUpdates.sync({
			...(deploymentKey
				? { deploymentKey, install: 'immediately' }
				: { install: 'onNextSuspend', minimumBackgroundTime: 30 }),
			...listeners,
		});
	} catch {
		// The next start looks again.
		listeners.onStatus('unknownError');
	}
}

/** The deployment that a developer has switched this device to. */
async function readChosenDeployment(): Promise<string | null> {
	try {
		const text = await LocalDataStorage.getAppCenterDeploymentIdAsync();
		return text === null ? null : String(JSON.parse(text));
	} catch (error) {
		AnalyticsHelper.handleError('CodePushWrapper', error);
		return null;
	}
}

/**
 * Belongs to the app's first screen: looks for newer scripts, offers once to restart into them, and lets the
 * app restart only while that screen is in front. Tells whether they are being downloaded.
 */
export function useScriptUpdates(): boolean {
	const { downloadingUpdate, isUpdateReady } = useCodePush();
	const isFocused = useIsFocused();
	const showOutcome = useShowOutcome();
	const wasOffered = useRef(false);

	// Before the offer below, which takes the focus away again.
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
