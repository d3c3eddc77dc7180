/** In points; `top` is the distance from the top of the screen. */
export type KeyboardFrame = {
	readonly top: number;
	readonly width: number;
	readonly height: number;
};

/** "will…" events exist on iOS only, "did…" events everywhere. */
export type KeyboardMoment = 'willShow' | 'didShow' | 'willHide' | 'didHide' | 'willChangeFrame';

export type Keyboard = {
	isVisible(): boolean;
	dismiss(): void;
	/**
	 * What scrolling a form does. Browsers also scroll by themselves, to the field with the cursor, and
	 * must not end the typing there.
	 */
	readonly dismissMode: 'on-drag' | 'none';
	/** Returns the function that ends the subscription. */
	subscribe(moment: KeyboardMoment, listener: (frame: KeyboardFrame) => void): () => void;
};

export type BackButton = {
	/**
	 * Android's back button. The newest handler is called first; returning true stops the others.
	 * Returns the function that ends the subscription.
	 */
	subscribe(handler: () => boolean): () => void;
	/**
	 * For browsers: resets the page's address when its task is done. A reload or going back then
	 * starts at the home screen.
	 */
	leaveAddress(): void;
};
