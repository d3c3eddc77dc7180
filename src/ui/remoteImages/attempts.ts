import deepEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';
import { ImageURLHelper } from './ImageURLHelper';

/** The index of the URL that is being tried, and whether its picture has been accepted. */
type Attempts = { urls: readonly string[]; index: number; isAccepted: boolean };

/** Every URL once, the preferred one first. */
const listAddresses = (url: string | undefined, others: readonly string[]) => [
	...new Set([url, ...others].filter(Boolean).map((address) => ImageURLHelper.fix(address))),
];

const startAttempts = (urls: readonly string[]): Attempts => ({
	urls,
	index: 0,
	isAccepted: false,
});

/** Undefined when every URL has failed. */
const currentURL = ({ urls, index }: Attempts) => urls[index];

// Ignores events of a picture that has already been replaced.
const whileCurrent =
	(change: (attempts: Attempts) => Attempts) => (url: string) => (now: Attempts) =>
		currentURL(now) === url ? change(now) : now;

const accept = whileCurrent((now) => ({ ...now, isAccepted: true }));
const reject = whileCurrent((now) => ({ ...now, index: now.index + 1, isAccepted: false }));

/** Tries one URL after the other, and starts again when the URLs change. */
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
		// Hide the spinner once the picture covers it, and show it again only for a picture that loads
		// slowly.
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
