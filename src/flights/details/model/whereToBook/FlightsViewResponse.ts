/** Who sells a trip, and for how much. */
export interface FlightsViewResponse {
	/** The best offer first. */
	bestPriceList: PriceEntry[];
	partnerMap: Record<number, Partner>;
	/** How to book where no partner sells the trip. */
	link: { type: string; url: string | string[] };
}

export interface PriceEntry {
	/** Key of its partner in `partnerMap`. */
	partnerIndex: number;
	itinerary: SellerOffer & {
		/** Of a price comparison, the offers of its sellers; of any other partner, the first counts. */
		book_links?: BookLink[];
	};
}

interface SellerOffer {
	price: number;
	/** US dollars when absent. */
	currency?: OfferCurrency;
	/** The seller's name. */
	partner?: string;
	link: string;
}

export interface OfferCurrency {
	currency_code: string;
	/** Units of it for one US dollar. */
	rate: number;
}

export interface BookLink extends SellerOffer {
	agent?: { image?: string };
}

export interface Partner {
	name: string;
	/** Path on the image server. */
	logo: string;
}
