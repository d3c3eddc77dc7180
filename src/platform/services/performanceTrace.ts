/*
 * Collects the figures of a request and journals them as one entry when the trace stops. Each
 * trace has its own record and start time in a closure, so requests that overlap don't mix.
 */
import { journal } from '../journal';

type HttpTrace = {
	start(): Promise<void>;
	setRequestPayloadSize(bytes: number): void;
	setResponseCode(status: number): void;
	setResponseContentType(type: string | null): void;
	setResponsePayloadSize(bytes: number | null): void;
	stop(): Promise<void>;
};

/**
 * Measures requests. No service is connected yet: add a `performanceTrace.native.ts` with the same
 * interface.
 */
export const performanceTrace = {
	createHttpTrace(url: string, method: string): HttpTrace {
		const measured: Record<string, unknown> = { url, method };
		// Call start before stop: the duration is counted from this value, and 0 would count from
		// 1970.
		let startedAt = 0;
		return {
			async start() {
				startedAt = Date.now();
			},
			setRequestPayloadSize: (bytes) => {
				measured.requestBytes = bytes;
			},
			setResponseCode: (status) => {
				measured.status = status;
			},
			setResponseContentType: (type) => {
				measured.contentType = type;
			},
			setResponsePayloadSize: (bytes) => {
				measured.responseBytes = bytes;
			},
			async stop() {
				// Figures that were never set are absent from the entry.
				journal.write('performanceTrace', 'request', {
					...measured,
					milliseconds: Date.now() - startedAt,
				});
			},
		};
	},
};
