/*
 * Provides the texts of a fare: its title, its extra price per person and its terms. Terms are
 * looked up by the backend's exact English wording, while prices are converted to the user's
 * currency.
 */
import { type BookingFare, FareClassName } from '@/core/passengers/FareClass';
import { convertPrice } from '@/core/prices/convertPrice';
import type { UserCurrency } from '@/core/user/UserPreferences';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

const { features, free, amountPerPerson } = LocalizedStrings.flights.booking.fareClasses;

/** The airlines' terms that the app can translate, by the backend's wording. */
const knownTerms = new Map([
	['Bring a personal item', features.bringPersonalItem],
	['Bring a full-sized carry-on bag', features.bringFullSizedCarryOnBag],
	['Choose, change or upgrade seat', features.chooseChangeUpgradeSeat],
	['Change your flight (may cost extra)', features.changeYourFlight],
]);

/**
 * A wording that differs in any character isn't found and is shown untranslated, so no term gets
 * lost.
 */
export const termText = (message: string) => knownTerms.get(message) ?? message;

/**
 * An empty name also falls back to the name of the class.
 */
export const fareTitle = ({ name, fare_class }: BookingFare) => name || FareClassName(fare_class);

/** "Free" or "+$25/person" */
export const fareSubtitle = (
	{ upsell_per_person: upsell }: BookingFare,
	{ currency_code, currency_rate }: UserCurrency,
) =>
	upsell === 0
		? free
		: amountPerPerson(convertPrice(upsell, { showPlusSign: true }, currency_rate, currency_code));
