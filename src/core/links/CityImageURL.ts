import { Constants } from '@/core/constants/Constants';

/**
 * The picture of a city, by airport or city code. `size` has to be a width that the server offers.
 */
export const CityImageURL = (code: string, size?: number) =>
	`${Constants.URLS_CDN_SERVER_URL}/cities${size ? `_${size}` : ''}/${code.toLowerCase()}.jpg`;
