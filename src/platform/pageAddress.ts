/** Where the app was loaded from. */
export const pageAddress = location.href;
