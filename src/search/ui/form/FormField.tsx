import { Pressable, type StyleProp, type ViewStyle } from 'react-native';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FittedText } from '@/ui/text/FittedText';
import { useTheme } from '@/ui/theme/theme';
import { formIconTint, getFormStyles } from './getFormStyles';

type Props = {
	/** What the field asks for: shown while it is empty. */
	label: string;
	text?: string;
	picture?: PictureSource;
	/** The place is where the user is. */
	isHere?: boolean;
	/** One, unless a long name may take more. */
	numberOfLines?: number;
	style?: StyleProp<ViewStyle>;
	testID?: string;
	onPress: () => void;
};

/** A part of a search that a tap changes. */
export function FormField({
	label,
	text,
	picture,
	isHere,
	numberOfLines,
	style,
	testID,
	onPress,
}: Props) {
	const theme = useTheme();
	const styles = getFormStyles(theme);
	return (
		<Pressable
			accessibilityLabel={text ? `${label}: ${text}` : label}
			accessibilityRole="button"
			onPress={onPress}
			style={({ pressed, hovered }) => [
				styles.field,
				(pressed || hovered) && styles.touched,
				style,
			]}
			testID={testID}
		>
			{picture && <Picture size={18} source={picture} tint={formIconTint[theme]} />}
			{isHere && <Picture size={14} source={Images.suggestions.currentLocationIcon} />}
			<FittedText
				minimumFontScale={0.7}
				numberOfLines={numberOfLines}
				style={text ? styles.text : styles.placeholder}
			>
				{text || label}
			</FittedText>
		</Pressable>
	);
}
