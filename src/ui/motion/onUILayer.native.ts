/**
 * Spread into an `Animated` configuration: the animation then runs smoothly while JavaScript is
 * busy.
 */
export const onUILayer = { useNativeDriver: true };
