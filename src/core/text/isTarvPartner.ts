/** Whether a booking source is one of our own numbered partners. */
export const isTarvPartner = (source?: string | null) => /TarvPartner\d/.test(source ?? '');
