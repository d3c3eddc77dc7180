import type { ShapePicture } from './PictureSource';
import type { Shape } from './Shape';

/** The table's entry for a shape in its everyday colour, and height where that isn't its own. */
export function draw(shape: Shape, color: string, height = shape.height): ShapePicture {
	const [, , boxWidth, boxHeight] = shape.box;
	return { shape, color, width: (boxWidth / boxHeight) * height, height };
}
