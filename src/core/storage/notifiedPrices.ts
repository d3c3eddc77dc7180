import { sessionSettings } from './sessionSettings';
import { isNumber, setting } from './setting';

type AlertRoute = { from: string; to: string; when: string; when_back?: string | null };

/** One way ends in "null": keys of that form are in the stores of existing users. */
const notifiedPrice = ({ from, to, when, when_back }: AlertRoute) =>
	setting(`FAVORITE_NOTIFICATION_PRICE_${from}_${to}_${when}${when_back ?? null}`, isNumber);

/** The price of which a price alert has told last. */
export const notifiedPrices = {
	getFavoriteLastNotificationPrice: (route: AlertRoute) => notifiedPrice(route).get(0),
	setFavoriteLastNotificationPrice: (route: AlertRoute, price?: number) =>
		notifiedPrice(route).set(price),
	clearAllFavoritesLastNotificationPrice() {
		for (const { src, dst, depart_date, return_date } of sessionSettings.getFavorites(true)) {
			notifiedPrice({ from: src, to: dst, when: depart_date, when_back: return_date }).set();
		}
	},
};
