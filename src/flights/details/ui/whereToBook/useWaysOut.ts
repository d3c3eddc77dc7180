/*
 * Ends the where-to-book screen in one of three ways: it replaces the screen with the checkout, or
 * closes it and opens either the chosen partner's page or one that the web site finds. The trip
 * and search come from the handoff, while the caller supplies the checkout details, the option or
 * the abort signal.
 */
import { AnalyticsHelper } from '@/core/analytics/AnalyticsHelper';
import { InAppBrowser } from '@/core/browser/InAppBrowser';
import type { FlightBookDetails } from '@/flights/checkout/model/FlightBookDetails';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useAppNavigation, useCloseScreen } from '@/navigation/navigation';
import { AlertHelper } from '@/ui/popups/AlertHelper';
import { afterPopup } from '@/ui/popups/afterPopup';
import { reportBeginCheckout, requestPartnerPage } from '../../data/booking';
import type { FlightBookHandoff } from '../../model/booking';
import type { PartnerLinkOption } from '../../model/whereToBook';

/** The ways to book that end the where-to-book screen. */
export function useWaysOut(handoff: FlightBookHandoff) {
	const navigation = useAppNavigation();
	const close = useCloseScreen();
	const report = (event: string) => AnalyticsHelper.addEvent(event, 'FlightsBookPartnerLinks');

	return {
		openCheckout({ misc, ...details }: FlightBookDetails) {
			// `bookParams` and `info` are taken out to keep them from the checkout's params.
			// `searchRequest` moves into `details.misc`, where its members win over those of the
			// reply.
			const { searchRequest, bookParams, info, ...booking } = handoff;
			report('open_bwt');
			navigation.replace('FlightsBook', {
				...booking,
				details: {
					...details,
					misc: { ...misc, searchRequest: { ...misc.searchRequest, ...searchRequest } },
				},
			});
		},

		openPartner({ partnerName, price, currency, bookUrl }: PartnerLinkOption) {
			close();
			report('open_mobile_web');
			reportBeginCheckout(handoff, partnerName, price, currency.currency_code);
			InAppBrowser.openTarvolinRedirect(bookUrl);
		},

		/** The web site finds a partner where the app could not. */
		async openMobileWeb(signal: AbortSignal) {
			const page = await requestPartnerPage(handoff.bookParams, signal).catch(() => undefined);
			// An abort also ends up as an undefined page, so it has to be ruled out before the
			// screen closes and an alert appears.
			if (signal.aborted) return;
			close();
			if (page) {
				report('open_mobile_web');
				InAppBrowser.openTarvolinRedirect(page);
			} else {
				const { alerts, flights } = LocalizedStrings;
				afterPopup(() => AlertHelper.showInfo(alerts.error, flights.booking.errors.unexpected));
			}
		},
	};
}
