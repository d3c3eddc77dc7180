/** What happened since the app started, for a developer to upload; only kept on staging devices. */
export const logStashForCurrentSession: string[] = [];
