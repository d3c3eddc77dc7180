import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { FittedTextProps } from './FittedTextProps';

/** A line of text that takes a smaller font rather than being cut. Browsers can't do that by themselves. */
export function FittedText({
	numberOfLines = 1,
	minimumFontScale = 0.5,
	style,
	...text
}: FittedTextProps) {
	const line = useRef<Text>(null);
	const fontSize = StyleSheet.flatten(style)?.fontSize ?? 14;
	const fit = () => {
		if (numberOfLines === 1 && line.current instanceof HTMLElement) {
			shrinkToFit(line.current, fontSize, minimumFontScale);
		}
	};
	useLayoutEffect(fit);
	return <Text ref={line} numberOfLines={numberOfLines} onLayout={fit} style={style} {...text} />;
}

function shrinkToFit(line: HTMLElement, fontSize: number, minimumScale: number) {
	const size = `${fontSize}px`;
	if (line.style.fontSize && line.style.fontSize !== size) line.style.fontSize = size;
	if (line.scrollWidth <= line.clientWidth) return;
	// Both widths are rounded: without a point to spare the last letters may still be cut.
	const scale = Math.max(minimumScale, (line.clientWidth - 1) / line.scrollWidth);
	line.style.fontSize = `${fontSize * scale}px`;
}
