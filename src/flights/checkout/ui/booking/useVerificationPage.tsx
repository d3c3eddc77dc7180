import { useRef, useState } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { ModalHelper } from '@/ui/popups/AlertHelper';
import { Payment3dSecureWebView } from './Payment3dSecureWebView';

/** The page on which the traveller's bank confirms the payment, shown over the running booking. */
export function useVerificationPage() {
	const isOpen = useRef(false);
	/** The bank's page while it waits for the traveller, also if the traveller has closed it. */
	const [awaited, setAwaited] = useState<string>();
	const hide = () => {
		// If the traveller has closed the page already, this would close another popup.
		if (isOpen.current) ModalHelper.dismiss();
	};
	const close = () => {
		setAwaited(undefined);
		hide();
	};
	const show = (url: string) =>
		ModalHelper.show(
			LocalizedStrings.flights.booking.paymentVerification,
			<Payment3dSecureWebView
				onFinish={close}
				onTimeout={hide}
				onPresence={(isPresent) => {
					isOpen.current = isPresent;
				}}
				url={url}
			/>,
		);
	const open = (url: string) => {
		AnalyticsHelper.addEvent('trigger_3ds', 'FlightsBook');
		setAwaited(url);
		show(url);
	};
	return { open, close, openAgain: awaited === undefined ? undefined : () => show(awaited) };
}
