import deepEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';
import { ImageURLHelper } from './ImageURLHelper';

/** Which of several addresses is being tried, and whether its picture has been taken. */
type Attempts = { urls: readonly string[]; index: number; isAccepted: boolean };

/** Every address once, the preferred one first. */
const listAddresses = (url: string | undefined, others: readonly string[]) => [
	...new Set([url, ...others].filter(Boolean).map((address) => ImageURLHelper.fix(address))),
];

const startAttempts = (urls: readonly string[]): Attempts => ({
	urls,
	index: 0,
	isAccepted: false,
});

/** Nothing when every address has failed. */
const currentURL = ({ urls, index }: Attempts) => urls[index];

// News of a picture can arrive after another has taken its place.
const whileCurrent =
	(change: (attempts: Attempts) => Attempts) => (url: string) => (now: Attempts) =>
		currentURL(now) === url ? change(now) : now;

const accept = whileCurrent((now) => ({ ...now, isAccepted: true }));
const reject = whileCurrent((now) => ({ ...now, index: now.index + 1, isAccepted: false }));

/** Tries one address after the other, and starts again when other ones are given. */
export function useAttempts(
	url: string | undefined,
	fallbacks: readonly string[],
	spinnerDelay: number,
) {
	const urls = listAddresses(url, fallbacks);
	const [attempts, setAttempts] = useState(() => startAttempts(urls));
	if (!deepEqual(attempts.urls, urls)) setAttempts(startAttempts(urls));

	const current = currentURL(attempts);
	const { isAccepted } = attempts;
	const [isSpinning, setIsSpinning] = useState(true);
	useEffect(() => {
		if (!current) return;
		// The spinner goes once the picture covers it, and comes back only for a picture that takes long.
		const timer = setTimeout(() => setIsSpinning(!isAccepted), isAccepted ? 200 : spinnerDelay);
		return () => clearTimeout(timer);
	}, [current, isAccepted, spinnerDelay]);

	return {
		current,
		isAccepted,
		isSpinning: isSpinning && current !== undefined,
		accept: (tried: string) => setAttempts(accept(tried)),
		reject: (tried: string) => setAttempts(reject(tried)),
	};
}
