import { useRef } from 'react';
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { ModalHelper } from '@/ui/popups/AlertHelper';
import { Payment3dSecureWebView } from './Payment3dSecureWebView';

/** The page on which the traveller's bank asks who pays. It lies over the running booking. */
export function useVerificationPage() {
	const isOpen = useRef(false);
	const close = () => {
		// A page that the traveller has closed must not take another popup with it.
		if (isOpen.current) ModalHelper.dismiss();
	};
	const open = (url: string) => {
		AnalyticsHelper.addEvent('trigger_3ds', 'FlightsBook');
		ModalHelper.show(
			LocalizedStrings.flights.booking.paymentVerification,
			<Payment3dSecureWebView
				onFinish={close}
				onPresence={(isPresent) => {
					isOpen.current = isPresent;
				}}
				url={url}
			/>,
		);
	};
	return { open, close };
}
