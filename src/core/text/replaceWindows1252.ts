/** Some place names reach the backend decoded twice: "CancÃ³n" for "Cancón". */
export const replaceWindows1252 = (text: string) => text.replace('Ã³', 'ó');
