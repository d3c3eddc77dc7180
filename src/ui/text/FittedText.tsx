import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { FittedTextProps } from './FittedTextProps';

/** Smaller letters are hard to read: texts may have more lines instead. */
const READABLE = 9;

/** A text that takes a smaller font rather than being cut or breaking a word. Browsers can't do that by themselves. */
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
		if (shown.current instanceof HTMLElement) shrinkToFit(shown.current, size, smallest);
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

/** In a row its longest word would hold it open. */
const styles = StyleSheet.create({ narrowable: { minWidth: 0 } });

function shrinkToFit(text: HTMLElement, fullSize: number, smallest: number) {
	const setSize = (size: number) => {
		if (size !== fullSize || text.style.fontSize) text.style.fontSize = `${size}px`;
	};
	// Or a long word would go on in the next line, and the text would never be wider than its place.
	text.style.overflowWrap = 'normal';
	let size = fullSize;
	setSize(size);
	while (size > smallest) {
		const { clientWidth, scrollWidth } = text;
		const isTooWide = scrollWidth > clientWidth;
		// Some letters reach a little below their line. One line more is higher than that.
		const isTooLong = text.scrollHeight - text.clientHeight > size / 2;
		if (!isTooWide && !isTooLong) return;
		// Both widths are rounded: without a point to spare the last letters may still be cut.
		size = Math.max(smallest, size * (isTooWide ? (clientWidth - 1) / scrollWidth : 0.95));
		setSize(size);
	}
}
