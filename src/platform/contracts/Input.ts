/** In points; `top` is the distance from the top of the screen. */
export type KeyboardFrame = {
	readonly top: number;
	readonly width: number;
	readonly height: number;
};

/** The "will" moments and the changed frame come on iOS only, the "did" moments everywhere. */
export type KeyboardMoment = 'willShow' | 'didShow' | 'willHide' | 'didHide' | 'willChangeFrame';

export type Keyboard = {
	isVisible(): boolean;
	dismiss(): void;
	/** Returns the function that ends the subscription. */
	subscribe(moment: KeyboardMoment, listener: (frame: KeyboardFrame) => void): () => void;
};

export type BackButton = {
	/**
	 * Android's back button. The newest handler is asked first; one that returns true keeps the press for itself.
	 * Returns the function that ends the subscription.
	 */
	subscribe(handler: () => boolean): () => void;
	/** Browsers: what the page's address names is done. A reload or the way back begins at the home screen from now on. */
	leaveAddress(): void;
};
