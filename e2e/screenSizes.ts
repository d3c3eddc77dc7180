/**
 * Window sizes in CSS pixels, shared by the journeys that compare both layouts.
 */
export const phone = { width: 390, height: 844 };
export const tablet = { width: 1180, height: 820 };
