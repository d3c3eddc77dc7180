import type { Shape } from './Shape';

export type ShapePicture = { shape: Shape; color: string; width: number; height: number };

/** An illustration: a file that is loaded when it is first shown. */
export type FilePicture = { file: number; width: number; height: number };

/** An entry of `Images`. */
export type PictureSource = ShapePicture | FilePicture;
