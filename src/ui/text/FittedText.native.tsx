/*
 * Leaves the shrinking to React Native's own text, within one line unless told otherwise.
 */
import { Text } from 'react-native';
import type { FittedTextProps } from './FittedTextProps';

export const FittedText = ({ numberOfLines = 1, ...text }: FittedTextProps) => (
	<Text adjustsFontSizeToFit numberOfLines={numberOfLines} {...text} />
);
