/** Spread into an `Animated` configuration. Browsers have no layer apart from the script. */
export const onUILayer = { useNativeDriver: false };
