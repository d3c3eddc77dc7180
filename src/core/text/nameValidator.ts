/** A name as airlines take it: Latin letters and blanks. */
export const nameValidator = (text: string) => /^[A-Za-z ]{2,30}$/.test(text.trim());
