/** A keyboard that covers nothing is narrower than the window. Android rounds the width, also that of others. */
export const isFloating = (keyboard: { width: number }, windowWidth: number) =>
	keyboard.width < windowWidth - 1;
