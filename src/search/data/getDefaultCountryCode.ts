import { Countries } from '@/core/countries';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocationObserver } from '@/core/location/LocationObserver';
import { User } from '@/core/user/User';

/** The best guess at the country that issued the user's driving licence. */
export function getDefaultCountryCode(): string {
	const { dl_country_code, address } = User.getPreferences() ?? {};
	const home = address?.address_components?.find(({ types }) => types.includes('country'));
	const present = LocationObserver.getCurrentValue()?.airport.country;
	const [presentCode] = Object.entries(Countries).find(([, name]) => name === present) ?? [];
	return dl_country_code || home?.short_name || presentCode || DeviceProfile.country || 'US';
}
