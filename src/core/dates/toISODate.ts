import type { Dayjs } from 'dayjs';

/** The date's own calendar day, as the backend writes dates. */
export const toISODate = (date: Dayjs) => date.format('YYYY-MM-DD');
