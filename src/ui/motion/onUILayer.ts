/**
 * Spread into an `Animated` configuration. Browsers have no native driver. Lists there render their
 * next rows only when no interaction runs, so an endless animation must not count as one.
 */
export const onUILayer = { useNativeDriver: false, isInteraction: false };
