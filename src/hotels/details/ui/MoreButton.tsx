import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { Radius, Roles, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	text: string;
	onPress: () => void;
	style?: StyleProp<ViewStyle>;
}

/** Shows more of what stands above it. */
export const MoreButton = ({ style, ...button }: Props) => (
	<Button {...button} hasTransparentBackground style={[getStyles(useTheme()).button, style]} />
);

const getStyles = themedStyle(Roles, ({ action }) =>
	StyleSheet.create({
		button: { borderColor: action, borderRadius: Radius.medium, borderWidth: 1, minHeight: 40 },
	}),
);
