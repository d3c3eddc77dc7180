/**
 * Maps route names to their parameters; `undefined` means there are none.
 */
export type GameModalRoutes = {
	TarvGuesser: undefined;
};

export type GameOverlayRoutes = {
	TarvGuesserResultsPopup: undefined;
};
