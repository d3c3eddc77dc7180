import { useEffect, useRef, useState } from 'react';
import { recordFailure } from '@/core/errors';
import { reportAs } from './requests';

/**
 * The last loaded result, and the running request. A new request cancels the last one; a failed one
 * changes nothing.
 */
export function useLastLoaded<Request, Loaded>(
	load: (request: Request, signal: AbortSignal) => Promise<Loaded>,
) {
	const [loaded, setLoaded] = useState<Loaded>();
	const [asked, setAsked] = useState<Request>();
	const running = useRef<AbortController>(undefined);
	useEffect(() => () => running.current?.abort(), []);

	const ask = async (request: Request) => {
		running.current?.abort();
		running.current = new AbortController();
		const { signal } = running.current;
		setAsked(request);
		const result = await recordFailure(reportAs, load(request, signal)).catch(() => undefined);
		if (signal.aborted) return;
		setAsked(undefined);
		if (result !== undefined) setLoaded(result);
	};
	return { loaded, asked, ask };
}
