import {
	type StyleProp,
	StyleSheet,
	Text,
	type TextStyle,
	TouchableOpacity,
	View,
} from 'react-native';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, themedStyle, useTheme } from '../theme/theme';

export interface HeaderProps {
	title: string;
	/** Stands at the right; a link when it has something to do. */
	secondaryTitle?: string;
	onSecondaryTitlePress?: () => void;
	secondaryLabelStyle?: StyleProp<TextStyle>;
	/** Takes the place of the whole set of styles. */
	style?: ReturnType<typeof getStyles>;
	testID?: string;
}

/** The title bar of a section. */
export function Header({
	title,
	secondaryTitle,
	onSecondaryTitlePress,
	secondaryLabelStyle,
	style,
	testID,
}: HeaderProps) {
	const themed = getStyles(useTheme());
	const styles = style ?? themed;
	return (
		<View style={styles.container} testID={testID}>
			<View style={styles.textContainer}>
				<Text accessibilityRole="header" style={[styles.titleLabel, shrinking.label]}>
					{title}
				</Text>
				{secondaryTitle !== undefined && (
					<TouchableOpacity
						accessibilityRole={onSecondaryTitlePress && 'button'}
						activeOpacity={0.7}
						disabled={!onSecondaryTitlePress}
						hitSlop={12}
						onPress={onSecondaryTitlePress}
					>
						<Text style={[styles.secondaryLabel, secondaryLabelStyle]}>{secondaryTitle}</Text>
					</TouchableOpacity>
				)}
			</View>
		</View>
	);
}

const shrinking = StyleSheet.create({ label: { flexShrink: 1, marginRight: 12 } });

const palette = {
	light: { background: Colors.whiteTwo, title: Colors.marine },
	dark: { background: DarkColors.border, title: DarkColors.marine },
};

const getStyles = themedStyle(palette, ({ background, title }) =>
	StyleSheet.create({
		container: { backgroundColor: background },
		textContainer: {
			alignItems: 'center',
			flexDirection: 'row',
			justifyContent: 'space-between',
			paddingHorizontal: 20,
			paddingVertical: 11,
		},
		titleLabel: { color: title, fontFamily: Fonts.bold, fontSize: 14 },
		secondaryLabel: { color: Colors.lightblueTwo, fontFamily: Fonts.medium, fontSize: 14 },
	}),
);
