export type UpdateStatus = 'checking' | 'upToDate' | 'downloading' | 'installed' | 'unknownError';

export type UpdateOptions = {
	/** Without one the build's own deployment is followed. */
	readonly deploymentKey?: string;
	readonly install: 'immediately' | 'onNextRestart' | 'onNextSuspend';
	/** Seconds in the background before an update that waits for the next suspend is applied. */
	readonly minimumBackgroundTime?: number;
	onStatus(status: UpdateStatus): void;
	onProgress?(receivedBytes: number, totalBytes: number): void;
};

export type RunningUpdate = {
	readonly deploymentKey: string;
	readonly label: string;
	readonly description: string;
};

/** The app's scripts, replaced over the air. */
export type ScriptUpdates = {
	/** Checks, downloads and installs a newer package. */
	sync(options: UpdateOptions): Promise<void>;
	/** Starts the scripts anew; waits until restarts are allowed, which they aren't at first. */
	restart(when: 'always' | 'onlyIfUpdateIsPending'): void;
	allowRestarts(): void;
	disallowRestarts(): void;
	/** Forgets what was downloaded before. */
	dropDownloads(): void;
	/** None while the app runs the scripts it was built with. */
	getRunningUpdate(): Promise<RunningUpdate | null>;
};
