import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { keyboard } from '@/platform/keyboard';
import { useShowOutcome } from '@/ui/popups/afterPopup';

/** Milliseconds in which a second tap on a button is taken for a part of the first. */
const TAP_TIME = 1000;

/** What shows how a booking has ended; nothing when nobody waits for it any more. */
type Outcome = (() => void) | undefined;

/**
 * Runs one booking at a time and keeps the traveller on the screen meanwhile: going back would lose what
 * becomes of it.
 */
export function useSoleBooking() {
	const [isBooking, setBooking] = useState(false);
	const [outcome, setOutcome] = useState<{ show: Outcome }>();
	const isRunning = useRef(false);
	const startedAt = useRef<Record<string, number>>({});
	const showOutcome = useShowOutcome();

	usePreventRemove(isBooking, () => {});
	// By now the screen may give way to another.
	useEffect(() => outcome?.show?.(), [outcome]);

	/** `button` is any name for what was tapped. */
	async function start(button: string, book: () => Promise<Outcome>) {
		const now = performance.now();
		if (isRunning.current || now - (startedAt.current[button] ?? -TAP_TIME) < TAP_TIME) return;
		startedAt.current[button] = now;
		isRunning.current = true;
		keyboard.dismiss();
		setBooking(true);
		const show = await book();
		showOutcome(() => {
			isRunning.current = false;
			setBooking(false);
			setOutcome({ show });
		});
	}
	return { isBooking, start };
}
