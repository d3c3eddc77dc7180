import deepEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';
import { accept, currentURL, listAddresses, reject, startAttempts } from './attempts';

/** Tries one address after the other, and starts again when other ones are given. */
export function useAttempts(url: string | undefined, fallbacks: readonly string[]) {
	const urls = listAddresses(url, fallbacks);
	const [attempts, setAttempts] = useState(() => startAttempts(urls));
	if (!deepEqual(attempts.urls, urls)) setAttempts(startAttempts(urls));

	const current = currentURL(attempts);
	const { isAccepted } = attempts;
	const [isSpinning, setIsSpinning] = useState(true);
	useEffect(() => {
		if (!current) return;
		// The spinner goes once the picture covers it, and comes back only for a picture that takes long.
		const timer = setTimeout(() => setIsSpinning(!isAccepted), isAccepted ? 200 : 100);
		return () => clearTimeout(timer);
	}, [current, isAccepted]);

	return {
		current,
		isAccepted,
		isSpinning: isSpinning && current !== undefined,
		accept: (tried: string) => setAttempts(accept(tried)),
		reject: (tried: string) => setAttempts(reject(tried)),
	};
}
