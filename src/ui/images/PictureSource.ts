/** A small drawing inside the JavaScript bundle: shown without loading, and in any tint. */
export type Shape = {
	/** x, y, width and height of the drawing's own grid. */
	box: readonly [number, number, number, number];
	/** Default height on the screen. */
	height: number;
	/** From back to front. A part without its own colour takes the tint. */
	parts: readonly { d: string; fill?: string; opacity?: number }[];
};

export type ShapePicture = { shape: Shape; color: string; width: number; height: number };

/** An illustration: a file that is loaded when it is first shown. */
export type FilePicture = {
	file: number;
	width: number;
	height: number;
	/** Background colour while the file loads, so that a text on the picture is readable at once. */
	ground?: string;
};

/** An entry of `Images`. */
export type PictureSource = ShapePicture | FilePicture;

/** An entry of `Images` for a shape, with its default colour and optionally another height. */
export function draw(shape: Shape, color: string, height = shape.height): ShapePicture {
	const [, , boxWidth, boxHeight] = shape.box;
	return { shape, color, width: (boxWidth / boxHeight) * height, height };
}
