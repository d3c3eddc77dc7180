import { fitsTicket } from '@/core/text/validators';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

const { invalidFormat } = LocalizedStrings.profile.preferences.validation;

/** What to say of a name that can't be printed on a ticket. One that is only too short needs no words. */
export const nameError = (name = '') => (fitsTicket(name) ? undefined : invalidFormat);
