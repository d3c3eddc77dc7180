/*
 * Fills the localized template with city and airport code, so their order and punctuation belong
 * to the translation.
 */
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { HiddenCityNotesParams } from '../../model/hiddenCity';

const texts = LocalizedStrings.flights.booking.hiddenCityCheckboxes;

/** "Denver (DEN)": where the traveller gets off. */
export const destinationText = ({
	destinationCity,
	destinationAirportCode,
}: HiddenCityNotesParams) => texts.headerDestination(destinationCity, destinationAirportCode);
