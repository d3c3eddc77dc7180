import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { backButton } from '@/platform/backButton';
import { keyboard } from '@/platform/keyboard';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { useShowOutcome } from '@/ui/popups/afterPopup';

/** Milliseconds in which a second tap on a button is taken for a part of the first. */
const TAP_TIME = 1000;

/** How a booking has ended. */
export interface BookingOutcome {
	/** "unknown": there may be a booking, and no answer tells. */
	type: 'booked' | 'failed' | 'unknown';
	/** Tells the traveller, or opens the confirmation. */
	show: () => void;
}

/** Doesn't invite to try again: that may be a second booking. */
export const unknownOutcome: BookingOutcome = {
	type: 'unknown',
	show() {
		const { alerts, flights } = LocalizedStrings;
		AlertHelper.showInfo(alerts.warningTitle, flights.booking.errors.checkEmail);
	},
};

/** Ends with nothing when the screen has closed meanwhile. */
type Book = () => Promise<BookingOutcome | undefined>;

/**
 * Runs one booking at a time and keeps the traveller on the screen meanwhile: going back would lose what
 * becomes of it. A checkout that has booked books nothing more.
 */
export function useSoleBooking() {
	const [isBooking, setBooking] = useState(false);
	const [outcome, setOutcome] = useState<BookingOutcome>();
	const [mayBeBooked, setMayBeBooked] = useState(false);
	const isBusy = useRef(false);
	const startedAt = useRef(-TAP_TIME);
	const showOutcome = useShowOutcome();

	usePreventRemove(isBooking && outcome?.type !== 'booked', () => {});
	// By now the screen may give way to another.
	useEffect(() => outcome?.show(), [outcome]);
	// A popup that offers to book may outlive the checkout of a user who has left.
	useEffect(
		() => () => {
			isBusy.current = true;
		},
		[],
	);

	/** For an answer to what the booking itself has asked. */
	async function goOn(book: Book) {
		if (isBusy.current) return;
		isBusy.current = true;
		startedAt.current = performance.now();
		keyboard.dismiss();
		setBooking(true);
		const ending = await book();
		showOutcome(() => {
			isBusy.current = ending?.type === 'booked';
			if (isBusy.current) backButton.leaveAddress();
			setBooking(isBusy.current);
			if (ending?.type === 'unknown') setMayBeBooked(true);
			// A copy, since two bookings may end with the same outcome, and both endings are shown.
			setOutcome(ending && { ...ending });
		});
	}

	/** For a tap on the book button. */
	function start(book: Book) {
		if (isBusy.current || performance.now() - startedAt.current < TAP_TIME) return;
		if (!mayBeBooked) {
			goOn(book);
			return;
		}
		const { alerts, flights } = LocalizedStrings;
		AlertHelper.showOkCancel(alerts.warningTitle, flights.booking.errors.checkEmail, {
			okButtonTitle: flights.bookNow,
			okAction: () => goOn(book),
		});
	}
	return { isBooking, mayBeBooked, start, goOn };
}
