import type { AlternativeBookingLink } from './AlternativeBookingLink';
import type { PartnerLinkOption } from './PartnerLinkOption';

/** Where a booking that has begun goes on. */
export type WhereToBook =
	| { place: 'checkout' }
	| { place: 'partner'; option: PartnerLinkOption }
	| {
			place: 'partners';
			options: PartnerLinkOption[];
			/** The partners ask for clearly more than the app had shown. */
			shouldShowPriceDiscrepancyNotice: boolean;
	  }
	| { place: 'elsewhere'; links: AlternativeBookingLink };
