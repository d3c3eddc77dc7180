/**
 * Needs no graphics context to find out, unlike the browser's variant.
 */
export const canDrawMaps = () => true;
