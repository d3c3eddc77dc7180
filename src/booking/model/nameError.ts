import { fitsTicket } from '@/core/text/validators';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';

const { invalidFormat } = LocalizedStrings.profile.preferences.validation;

/** The error for a name that can't be printed on a ticket. Names that are too short have none. */
export const nameError = (name = '') => (fitsTicket(name) ? undefined : invalidFormat);
