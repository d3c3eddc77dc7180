import { Countries } from '@/core/countries';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocationObserver } from '@/core/location/LocationObserver';
import { User } from '@/core/user/User';
import type { UserPreferences } from '@/core/user/UserPreferences';

/** Guesses the country that issued the user's driving licence. */
export function getDefaultCountryCode(): string {
	const { dl_country_code, address } = User.getPreferences() ?? {};
	const present = LocationObserver.getCurrentValue()?.airport.country;
	const [presentCode] = Object.entries(Countries).find(([, name]) => name === present) ?? [];
	return dl_country_code || countryOf(address) || presentCode || DeviceProfile.country;
}

/** The backend returns the address as it was once saved, and it may not have the expected shape. */
function countryOf(address: UserPreferences['address']) {
	try {
		return address?.address_components?.find(({ types }) => types.includes('country'))?.short_name;
	} catch {
		return undefined;
	}
}
