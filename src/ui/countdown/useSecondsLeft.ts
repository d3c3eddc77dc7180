import { useEffect, useEffectEvent, useState } from 'react';

const secondsUntil = (timestamp: number) => (timestamp - Date.now()) / 1000;

/** Counts down to a time, once a second unless told otherwise, and says when it is over. */
export function useSecondsLeft(endTimestamp: number, isTicking: boolean, onZero?: () => void) {
	const [secondsLeft, setSecondsLeft] = useState(() => secondsUntil(endTimestamp));
	const announceZero = useEffectEvent(() => onZero?.());

	useEffect(() => {
		const update = () => {
			const left = secondsUntil(endTimestamp);
			setSecondsLeft(left);
			if (left > 0) return;
			clearInterval(timer);
			announceZero();
		};
		const timer = isTicking ? setInterval(update, 1000) : undefined;
		update();
		return () => clearInterval(timer);
	}, [endTimestamp, isTicking]);

	return secondsLeft;
}
