import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { LocalDataStorage } from '@/core/storage/LocalDataStorage';
import type { BookingKind } from '@/core/storage/sessionSettings';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { askBeforeLeaving } from '@/platform/page';
import { backButton } from '@/platform/screen/backButton';
import { keyboard } from '@/platform/screen/keyboard';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';

/** Milliseconds within which a second tap counts as a double tap. */
const TAP_TIME = 1000;

/** The result of a booking. */
export interface BookingOutcome {
	/** "unknown": there may be a booking, but no reply says so. */
	type: 'booked' | 'failed' | 'unknown';
	/** Shows a message or opens the confirmation. */
	show: () => void;
}

/** Doesn't suggest to try again, because that could book twice. */
export const unknownOutcome: BookingOutcome = {
	type: 'unknown',
	show() {
		const { alerts, flights } = LocalizedStrings;
		AlertHelper.showInfo(alerts.warningTitle, flights.booking.errors.checkEmail);
	},
};

/** Resolves to undefined if the screen has closed meanwhile. */
type Book = () => Promise<BookingOutcome | undefined>;

const isUnanswered = (kind: BookingKind) => LocalDataStorage.getUnansweredBookings()[kind] === true;

function markUnanswered(kind: BookingKind, isMarked: boolean) {
	const others = LocalDataStorage.getUnansweredBookings();
	LocalDataStorage.setUnansweredBookings({ ...others, [kind]: isMarked });
}

/**
 * Runs one booking at a time and keeps the screen open meanwhile, because closing it would lose the
 * result. After a successful booking it can't book again. After one without an answer, every checkout
 * of this kind asks before it books. Only in the same checkout, `mayBeBooked` is true: its order may
 * be booked already, so another attempt has to send the same.
 */
export function useSoleBooking(kind: BookingKind) {
	const [isBooking, setBooking] = useState(false);
	const [outcome, setOutcome] = useState<BookingOutcome>();
	const [mayBeBooked, setMayBeBooked] = useState(false);
	const isRunning = isBooking && outcome?.type !== 'booked';
	const isBusy = useRef(false);
	const startedAt = useRef(-TAP_TIME);
	const showOutcome = useShowOutcome();

	usePreventRemove(isRunning, () => {});
	useEffect(() => (isRunning ? askBeforeLeaving() : undefined), [isRunning]);
	// An effect, because only after this render the screen may be replaced.
	useEffect(() => outcome?.show(), [outcome]);
	// A popup that offers to book may still be open after a change of user has closed the checkout.
	useEffect(
		() => () => {
			isBusy.current = true;
		},
		[],
	);

	/** Continues after a question from the booking itself, without the check for double taps. */
	async function goOn(book: Book) {
		if (isBusy.current) return;
		isBusy.current = true;
		startedAt.current = performance.now();
		keyboard.dismiss();
		setBooking(true);
		const wasUnanswered = isUnanswered(kind);
		// Before the answer is known, since the system may end the app meanwhile.
		markUnanswered(kind, true);
		const ending = await book();
		if (ending?.type === 'booked' || (ending?.type === 'failed' && !wasUnanswered)) {
			markUnanswered(kind, false);
		}
		showOutcome(() => {
			isBusy.current = ending?.type === 'booked';
			if (isBusy.current) backButton.leaveAddress();
			setBooking(isBusy.current);
			if (ending?.type === 'unknown') setMayBeBooked(true);
			// A copy, since two bookings may end with the same outcome, and both endings are shown.
			setOutcome(ending && { ...ending });
		});
	}

	/** Starts a booking after a tap on the book button. */
	function start(book: Book) {
		if (isBusy.current || performance.now() - startedAt.current < TAP_TIME) return;
		if (!isUnanswered(kind)) {
			goOn(book);
			return;
		}
		const { alerts, flights } = LocalizedStrings;
		AlertHelper.showOkCancel(alerts.warningTitle, flights.booking.errors.checkEmail, {
			okButtonTitle: flights.bookNow,
			okAction: () => goOn(book),
			cancelButtonTitle: flights.booking.seatSelection.info.back,
		});
	}
	return { isBooking, mayBeBooked, start, goOn };
}
