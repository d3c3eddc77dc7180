/** A small drawing held in the script, so that it is there at once and takes any tint. */
export type Shape = {
	/** x, y, width and height of the drawing's own grid. */
	box: readonly [number, number, number, number];
	/** Height on the screen when nobody asks for another. */
	height: number;
	/** From the back to the front. A part without a colour of its own takes the tint. */
	parts: readonly { d: string; fill?: string; opacity?: number }[];
};
