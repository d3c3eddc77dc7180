/*
 * Lays an opaque page over its parent, with an optional spinner and titles in a column. It holds
 * no loading state: the caller shows it by rendering it and hides it by leaving it out. Equal
 * flexible areas above and below keep the column in place when it is centred.
 */
import type { ReactNode } from 'react';
import {
	type StyleProp,
	StyleSheet,
	Text,
	type TextStyle,
	View,
	type ViewStyle,
} from 'react-native';
import { Style } from '../theme/Style';
import { Fonts, Roles, themedStyle, useTheme } from '../theme/theme';
import { Spinner } from './Spinner';

export interface LoadingScreenProps {
	title?: string;
	subtitle?: string;
	spinnerColor?: string;
	/**
	 * With 'none' neither spinner condition holds, so only the header, the titles and the children
	 * are drawn.
	 */
	spinnerPosition?: 'aboveTitle' | 'belowTitle' | 'none';
	alignContent?: 'center' | 'top';
	/** Shown above the spinner and the titles. */
	header?: ReactNode;
	/** Shown below the spinner and the titles, which stay centred. */
	children?: ReactNode;
	childrenContainerStyle?: StyleProp<ViewStyle>;
	style?: StyleProp<ViewStyle>;
	titleStyle?: StyleProp<TextStyle>;
	subtitleStyle?: StyleProp<TextStyle>;
	testID?: string;
}

/** Covers its parent while something loads. */
export function LoadingScreen({
	title,
	subtitle,
	spinnerColor,
	spinnerPosition = 'aboveTitle',
	alignContent = 'center',
	header,
	children,
	childrenContainerStyle,
	style,
	titleStyle,
	subtitleStyle,
	testID,
}: LoadingScreenProps) {
	const styles = getStyles(useTheme());
	// The container of `children` doubles as the lower half, so children fill that space without
	// pushing the titles up. The fixed spacer of 45 below it lifts the content 22.5 above the true
	// middle: with a height of 845 and content of 200, each half gets 300. For 'top' both halves
	// and the spacer drop out, and the column starts at the upper edge.
	const isCentered = alignContent === 'center';
	return (
		<View style={[StyleSheet.absoluteFill, styles.screen, style]} testID={testID}>
			{isCentered && <View style={styles.half} />}
			{header}
			{spinnerPosition === 'aboveTitle' && <Spinner color={spinnerColor} />}
			{!!title && <Text style={[styles.title, titleStyle]}>{title}</Text>}
			{!!subtitle && <Text style={[styles.subtitle, subtitleStyle]}>{subtitle}</Text>}
			{spinnerPosition === 'belowTitle' && <Spinner color={spinnerColor} />}
			<View style={[isCentered && styles.half, childrenContainerStyle]}>{children}</View>
			{isCentered && <View style={styles.spacer} />}
		</View>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		screen: { alignItems: 'center', backgroundColor: colors.plainPage },
		/** Equal space above and below keeps the content centred. */
		half: { flex: 1 },
		title: {
			color: colors.text,
			fontFamily: Fonts.medium,
			fontSize: Style.compatibleFontSize(30),
			marginBottom: 11,
			marginHorizontal: 30,
			textAlign: 'center',
		},
		subtitle: {
			color: colors.text,
			fontFamily: Fonts.light,
			fontSize: Style.compatibleFontSize(16),
			marginBottom: 20,
			marginHorizontal: 30,
			textAlign: 'center',
		},
		spacer: { height: 45 },
	}),
);
