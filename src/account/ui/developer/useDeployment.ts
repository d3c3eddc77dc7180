import { useEffect, useEffectEvent, useState } from 'react';
import { Router } from '@/core/backend/Router';
import { warnInDevelopment } from '@/core/errors';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { RunningUpdate, UpdateStatus } from '@/platform/contracts/ScriptUpdates';
import { scriptUpdates } from '@/platform/services/scriptUpdates';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';

/** The deployment that script updates come from, and a function to switch to another one. */
export function useDeployment(offeredKey?: string) {
	const showOutcome = useShowOutcome();
	const [key, setKey] = useState(() => LocalDataStorage.getAppCenterDeploymentId() ?? '');
	/** Progress of the download, from 0 to 1. */
	const [progress, setProgress] = useState<number>();
	const [running, setRunning] = useState<RunningUpdate | null>(null);

	useEffect(() => {
		scriptUpdates.getRunningUpdate().then(setRunning, () => {});
	}, []);

	const tell = (title: string, text: string) =>
		showOutcome(() => AlertHelper.showInfo(title, text));
	const didChange = (status: UpdateStatus) => {
		switch (status) {
			case 'upToDate':
				return tell('', 'Up to date');
			case 'installed':
				scriptUpdates.allowRestarts();
				return scriptUpdates.restart('always');
			case 'unknownError':
				return tell('Unknown error', 'Probably provided deployment id is invalid');
			default:
				return warnInDevelopment(`sync status: ${status}`);
		}
	};
	/** Switches to a deployment; without a key, to the one that the app was built for. */
	const follow = async (deploymentKey?: string) => {
		// Saved first, so that the next start uses it even if this attempt fails.
		LocalDataStorage.setAppCenterDeploymentId(deploymentKey);
		setKey(deploymentKey ?? '');
		scriptUpdates.dropDownloads();
		try {
			await scriptUpdates.sync({
				deploymentKey,
				install: 'onNextRestart',
				onStatus: didChange,
				onProgress: (received, total) => setProgress(received / total),
			});
		} catch (error) {
			tell(LocalizedStrings.alerts.error, Router.printableErrorMessage(error));
		}
	};

	const offer = useEffectEvent((offered: string) =>
		showOutcome(() =>
			AlertHelper.showOkCancel('', 'Do you want to switch the version of the script updates?', {
				okButtonTitle: 'Switch',
				okAction: () => follow(offered),
			}),
		),
	);
	useEffect(() => {
		if (offeredKey) offer(offeredKey);
	}, [offeredKey]);

	return { key, setKey, progress, running, follow };
}
