import { LocalizedStrings } from '@/l10n/LocalizedStrings';

export type NewsletterSubscription = {
	key: string;
	isSubbed: boolean;
	name: string;
	description: string;
};

export type NewsletterChange = Pick<NewsletterSubscription, 'key' | 'isSubbed'>;

/** Key of the subscription that controls all others. */
const masterKey = 'marketing';

const { marketing } = LocalizedStrings.profile.preferences;

/** The newsletters that the app offers. The backend has used two spellings for one of them. */
const flightDeals = { title: marketing.flightDealsTitle, description: marketing.flightDealsDesc };
const hotelDeals = { title: marketing.hotelDealsTitle, description: marketing.hotelDealsDesc };
const offered = new Map([
	['flight-deals', flightDeals],
	['hotel-deals', hotelDeals],
	['hotels-deals', hotelDeals],
]);

type Subscriptions = readonly NewsletterSubscription[];

export const withNewsletterChange = (
	subscriptions: Subscriptions,
	{ key, isSubbed }: NewsletterChange,
): Subscriptions => subscriptions.map((one) => (one.key === key ? { ...one, isSubbed } : one));

/** The newsletters and, if there is one, the switch that disables them all. */
export function newsletterRows(subscriptions: Subscriptions) {
	const master = subscriptions.find(({ key }) => key === masterKey);
	return {
		master,
		isEnabled: master?.isSubbed ?? true,
		newsletters: subscriptions.flatMap((subscription) => {
			const texts = offered.get(subscription.key);
			return texts ? [{ ...subscription, ...texts }] : [];
		}),
	};
}
