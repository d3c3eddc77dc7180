import { buildSettings } from '@/core/constants/buildSettings';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { transliterate } from '@/core/text/slugs';

/** The app's page in the device's app store. */
export const APP_STORE_URL = () =>
	DeviceProfile.isIOS
		? `https://apps.apple.com/app/id${buildSettings.appStoreId}`
		: `https://play.google.com/store/apps/details?id=${buildSettings.appId}`;

/**
 * Encodes only the characters that would end the query value, since map apps show the title
 * undecoded.
 */
export function MAPS_URL({ lat, lng, title }: { lat: number; lng: number; title: string }) {
	const map = DeviceProfile.isIOS ? 'maps://' : 'https://www.google.com/maps/';
	return `${map}?q=loc:${lat},${lng}(${title.replace(/[%&#+]/g, encodeURIComponent)})`;
}

export type CarSearchRedirectParams = {
	pickup_city: string;
	dropoff_city: string;
	/** "YYYYMMDDTHH:mm", as `dropoff_date`. */
	pickup_date: string;
	dropoff_date: string;
};

/** A car search on the partner's site. */
export function CARS_SEARCH_URL(
	{ pickup_city, dropoff_city, pickup_date, dropoff_date }: CarSearchRedirectParams,
	refid = buildSettings.carPartnerReferralId,
) {
	const city = (name: string) => encodeURIComponent(transliterate(name));
	const search = [city(pickup_city), city(dropoff_city), pickup_date, dropoff_date].join('/');
	return `${buildSettings.carPartnerOrigin}/rental-cars/listings/${search}/list?refid=${refid}`;
}

/** Adds parameters to an address and replaces those that it already has. */
export function urlWithParams(address: string, params: Record<string, string>) {
	const url = new URL(address);
	for (const [name, value] of Object.entries(params)) url.searchParams.set(name, value);
	return url.toString();
}
