/** Spread into an `Animated` configuration: it then runs on, however busy the script is. */
export const onUILayer = { useNativeDriver: true };
