import { Countries } from './Countries';

/** Undefined for no code, and for one that nobody knows. */
export const getCountryName = (code?: string | null) => (code ? Countries[code] : undefined);
