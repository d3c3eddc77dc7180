import { createContext, type ReactNode } from 'react';
import {
	type StyleProp,
	StyleSheet,
	Text,
	type TextStyle,
	View,
	type ViewStyle,
} from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { keptForScreenReaders } from '../text/keptForScreenReaders';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';

/** The caption above a field: a screen reader reads it as the field's name. */
export const CaptionContext = createContext<string | undefined>(undefined);

interface Props {
	caption: string;
	hasError?: boolean;
	/** The error message, shown after the caption. */
	error?: string;
	style?: StyleProp<ViewStyle>;
	captionStyle?: StyleProp<TextStyle>;
	children: ReactNode;
}

/** A field with its small caption above it. */
export function CaptionedContainer({
	caption,
	error,
	hasError = false,
	style,
	captionStyle,
	children,
}: Props) {
	return (
		<View {...keptForScreenReaders} style={[styles.column, style]}>
			<Text
				adjustsFontSizeToFit={DeviceProfile.isIOS}
				numberOfLines={1}
				style={[styles.caption, (hasError || error) && styles.error, captionStyle]}
			>
				{error ? `${caption} - ${error}` : caption}
			</Text>
			<CaptionContext value={caption}>{children}</CaptionContext>
		</View>
	);
}

const styles = StyleSheet.create({
	column: { marginBottom: 16 },
	caption: {
		color: Colors.skyBlue,
		fontFamily: Fonts.bold,
		fontSize: 9,
		marginBottom: 4,
		textTransform: 'uppercase',
	},
	error: { color: Colors.lipstick },
});
