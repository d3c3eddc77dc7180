import { useEffect, useEffectEvent, useRef, useState } from 'react';

const secondsUntil = (timestamp: number) => (timestamp - Date.now()) / 1000;

/**
 * Counts down to a time, once a second unless told otherwise, and says when it is over. From then on it
 * stands still, also when it is given a later time: another countdown is another view.
 */
export function useSecondsLeft(endTimestamp: number, isTicking: boolean, onZero?: () => void) {
	const [secondsLeft, setSecondsLeft] = useState(() => secondsUntil(endTimestamp));
	const isOver = useRef(false);
	const announceZero = useEffectEvent(() => onZero?.());

	useEffect(() => {
		const update = () => {
			const left = secondsUntil(endTimestamp);
			setSecondsLeft(left);
			if (left > 0) return;
			clearInterval(timer);
			isOver.current = true;
			announceZero();
		};
		const timer = isTicking && !isOver.current ? setInterval(update, 1000) : undefined;
		update();
		return () => clearInterval(timer);
	}, [endTimestamp, isTicking]);

	return secondsLeft;
}
