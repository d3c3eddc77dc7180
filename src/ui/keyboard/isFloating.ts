/**
 * A floating keyboard is narrower than the window. Android rounds the width of every keyboard,
 * hence the tolerance.
 */
export const isFloating = (keyboard: { width: number }, windowWidth: number) =>
	keyboard.width < windowWidth - 1;
