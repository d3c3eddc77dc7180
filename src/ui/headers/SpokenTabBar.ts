/** In browsers the package's own tabs are read rightly, also while they simulate an iPhone. */
export const SpokenTabBar = undefined;
