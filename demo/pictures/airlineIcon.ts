/*
 * Draws an airline's code in white on a rounded square, falling back to a grey when airlines has
 * no entry for the code.
 */
import { airlines } from '../data/airlines';
import { svg } from './svg';

/**
 * Font sizes by the code's length; codes of three or more characters get 22, to fit the width.
 */
const initialsSize: Record<number, number> = { 1: 34, 2: 30 };

/** A tail fin in the airline's colour. */
export function airlineIcon(code: string) {
	const { color } = airlines[code] ?? { color: '#5c6b7a' };
	return svg(
		64,
		64,
		`<rect width="64" height="64" rx="14" fill="${color}"/>
		<path d="M64 0v64H18C38 52 50 30 52 0z" fill="#fff" opacity=".16"/>
		<text x="31" y="43" text-anchor="middle" font-family="Arial,sans-serif" font-weight="700" font-size="${initialsSize[code.length] ?? 22}" fill="#fff">${code}</text>`,
	);
}
