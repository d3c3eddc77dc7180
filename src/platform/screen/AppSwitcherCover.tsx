/** Empty in browsers, which show no previews that need to be hidden. */
export const AppSwitcherCover = () => null;
