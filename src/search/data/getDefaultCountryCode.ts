import { Countries } from '@/core/countries';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocationObserver } from '@/core/location/LocationObserver';
import { User } from '@/core/user/User';
import type { UserPreferences } from '@/core/user/UserPreferences';

/** The best guess at the country that issued the user's driving licence. */
export function getDefaultCountryCode(): string {
	const { dl_country_code, address } = User.getPreferences() ?? {};
	const present = LocationObserver.getCurrentValue()?.airport.country;
	const [presentCode] = Object.entries(Countries).find(([, name]) => name === present) ?? [];
	return dl_country_code || countryOf(address) || presentCode || DeviceProfile.country || 'US';
}

/** The address is kept as it was once sent, and may be in no form that can be read. */
function countryOf(address: UserPreferences['address']) {
	try {
		return address?.address_components?.find(({ types }) => types.includes('country'))?.short_name;
	} catch {
		return undefined;
	}
}
