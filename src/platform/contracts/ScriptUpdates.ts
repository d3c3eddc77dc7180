export type UpdateStatus = 'checking' | 'upToDate' | 'downloading' | 'installed' | 'unknownError';

export type UpdateOptions = {
	/** Absent to use the build's own deployment. */
	readonly deploymentKey?: string;
	readonly install: 'immediately' | 'onNextRestart' | 'onNextSuspend';
	/** For `onNextSuspend`: seconds in the background before the update is installed. */
	readonly minimumBackgroundTime?: number;
	onStatus(status: UpdateStatus): void;
	onProgress?(receivedBytes: number, totalBytes: number): void;
};

export type RunningUpdate = {
	readonly deploymentKey: string;
	readonly label: string;
	readonly description: string;
};

/** Over-the-air updates of the app's scripts. */
export type ScriptUpdates = {
	/** Checks, downloads and installs a newer package. */
	sync(options: UpdateOptions): Promise<void>;
	/** Restarts the scripts, or waits until restarts are allowed. At first they aren't. */
	restart(when: 'always' | 'onlyIfUpdateIsPending'): void;
	allowRestarts(): void;
	disallowRestarts(): void;
	/** Deletes downloaded updates. */
	dropDownloads(): void;
	/** Null while the app runs the scripts of its build. */
	getRunningUpdate(): Promise<RunningUpdate | null>;
};
