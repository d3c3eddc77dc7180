/*
 * The props that both versions of FittedText accept.
 */
import type { TextProps } from 'react-native';

/**
 * A caller's `onLayout` would replace the one that refits the text in browsers.
 */
export type FittedTextProps = Omit<TextProps, 'adjustsFontSizeToFit' | 'onLayout'>;
