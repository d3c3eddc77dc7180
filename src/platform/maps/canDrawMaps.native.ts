/**
 * Phones draw maps with a native component, so there is nothing to test.
 */
export const canDrawMaps = () => true;
