import { useEffect, useState } from 'react';

/** Milliseconds without a key: a pause, not every letter, asks the backend. */
const pause = 250;

/** The text as it was when the user last paused. An emptied one counts at once. */
export function useSettledText(text: string): string {
	const [settled, setSettled] = useState(text);
	useEffect(() => {
		const timer = setTimeout(() => setSettled(text), text ? pause : 0);
		return () => clearTimeout(timer);
	}, [text]);
	return settled;
}
