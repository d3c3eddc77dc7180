/** A small drawing held in the script, so that it is there at once and takes any tint. */
export type Shape = {
	/** x, y, width and height of the drawing's own grid. */
	box: readonly [number, number, number, number];
	/** Height on the screen when nobody asks for another. */
	height: number;
	/** From the back to the front. A part without a colour of its own takes the tint. */
	parts: readonly { d: string; fill?: string; opacity?: number }[];
};

export type ShapePicture = { shape: Shape; color: string; width: number; height: number };

/** An illustration: a file that is loaded when it is first shown. */
export type FilePicture = {
	file: number;
	width: number;
	height: number;
	/** Fills its place until then: what is written on the picture must be readable at once. */
	ground?: string;
};

/** An entry of `Images`. */
export type PictureSource = ShapePicture | FilePicture;

/** The table's entry for a shape in its everyday colour, and height where that isn't its own. */
export function draw(shape: Shape, color: string, height = shape.height): ShapePicture {
	const [, , boxWidth, boxHeight] = shape.box;
	return { shape, color, width: (boxWidth / boxHeight) * height, height };
}
