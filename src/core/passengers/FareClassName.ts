import { unslugify } from '@/core/text/unslugify';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { FareClass } from './FareClass';

/** A class that the app doesn't know is shown by its slug's words. */
export function FareClassName(fareClass: string) {
	const names = LocalizedStrings.flights.booking.fareClasses;
	switch (fareClass) {
		case FareClass.BASIC_ECONOMY:
			return names.basicEconomy;
		case FareClass.ECONOMY:
			return names.economy;
		case FareClass.ECONOMY_PLUS:
			return names.premium;
		case FareClass.BUSINESS:
			return names.business;
		case FareClass.FIRST:
			return names.first;
		default:
			return unslugify(fareClass);
	}
}
