/**
 * Spread into an `Animated` configuration. Browsers have no layer apart from the script, and lists there wait with
 * their next rows until no interaction runs: an animation that never ends must not count as one.
 */
export const onUILayer = { useNativeDriver: false, isInteraction: false };
