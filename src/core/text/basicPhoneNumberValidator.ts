/**
 * Accepts non-blank text without ASCII letters, so punctuation alone passes too.
 */
export const basicPhoneNumberValidator = (text: string) => /^[^A-Za-z]+$/.test(text.trim());
