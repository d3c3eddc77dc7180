/** For pictures whose address begins with "//". Phones refuse to load them over plain HTTP. */
export const pictureScheme = 'https://';
