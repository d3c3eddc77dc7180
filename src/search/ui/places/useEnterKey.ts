import { useEffect, useEffectEvent, useState } from 'react';

/** Picks a row with Enter. Whoever is faster than the answer gets the row as soon as it is there. */
export function useEnterKey(isAnswered: boolean, pick: () => void) {
	const [isAwaited, setIsAwaited] = useState(false);
	const didAnswer = useEffectEvent(() => {
		setIsAwaited(false);
		pick();
	});
	useEffect(() => {
		if (isAwaited && isAnswered) didAnswer();
	}, [isAwaited, isAnswered]);
	return { press: () => setIsAwaited(true), forget: () => setIsAwaited(false) };
}
