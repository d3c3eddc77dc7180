/** One offer that can be booked on a partner's site. */
export interface PartnerLinkOption {
	name: string;
	/** Who sells it, where the partner only compares prices. */
	partnerName: string;
	/** In its own currency. */
	price: number;
	currency: OfferCurrency;
	logoUrl: string;
	bookUrl: string;
}

export interface OfferCurrency {
	currency_code: string;
	/** Units of it for one US dollar. */
	rate: number;
}
