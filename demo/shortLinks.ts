/** The long addresses by the ending of their short ones. */
export const shortLinks = new Map<string, string>();
