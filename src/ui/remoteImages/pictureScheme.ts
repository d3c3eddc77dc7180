/** For pictures whose address begins with "//". */
export const pictureScheme = 'http://';
