import { saveAuthenticatedSessionToSecureStore } from '@/core/storage/secureSession';

let lastWrite: Promise<void> = Promise.resolve();

/** Writes run one after another, so that the last call decides what the secure store holds. */
export function keepSecureSession(id: string | undefined): void {
	lastWrite = lastWrite.then(() => saveAuthenticatedSessionToSecureStore(id));
}
