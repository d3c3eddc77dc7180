/** The name that a user has typed, without the "@" and the blanks that keyboards and pasting add. */
export const accountName = (typed: string) => typed.trim().replace(/^@/, '');
