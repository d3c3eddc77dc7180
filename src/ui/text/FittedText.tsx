import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { FittedTextProps } from './FittedTextProps';

/** The smallest readable font size. Texts use more lines instead of shrinking further. */
const READABLE = 9;

/**
 * A text that shrinks to avoid being cut off or breaking a word. React Native doesn't do that in
 * browsers.
 */
export function FittedText({
	numberOfLines = 1,
	minimumFontScale,
	style,
	...text
}: FittedTextProps) {
	const shown = useRef<Text>(null);
	const size = StyleSheet.flatten(style)?.fontSize ?? 14;
	const smallest = minimumFontScale ? size * minimumFontScale : Math.min(size, READABLE);
	const fit = () => {
		if (shown.current instanceof HTMLElement) {
			shrinkToFit(shown.current, numberOfLines !== 1, size, smallest);
		}
	};
	useLayoutEffect(fit);
	return (
		<Text
			ref={shown}
			numberOfLines={numberOfLines}
			onLayout={fit}
			style={[styles.narrowable, style]}
			{...text}
		/>
	);
}

/** Without this, the longest word sets the minimum width in a row. */
const styles = StyleSheet.create({ narrowable: { minWidth: 0 } });

function shrinkToFit(text: HTMLElement, canWrap: boolean, fullSize: number, smallest: number) {
	const setSize = (size: number) => {
		if (size !== fullSize || text.style.fontSize) text.style.fontSize = `${size}px`;
	};
	// Otherwise a long word would wrap, and the text would never be wider than its frame. Each change
	// of a style makes the browser lay out the page again, and a list fits many texts at once.
	if (canWrap && text.style.overflowWrap !== 'normal') text.style.overflowWrap = 'normal';
	let size = fullSize;
	setSize(size);
	while (size > smallest) {
		const { clientWidth, scrollWidth } = text;
		const isTooWide = scrollWidth > clientWidth;
		// Some letters reach slightly below their line. An additional line is higher than that.
		const isTooLong = text.scrollHeight - text.clientHeight > size / 2;
		if (!isTooWide && !isTooLong) return;
		// Both widths are rounded: without a spare point the last letters may still be cut off.
		size = Math.max(smallest, size * (isTooWide ? (clientWidth - 1) / scrollWidth : 0.95));
		setSize(size);
	}
}
