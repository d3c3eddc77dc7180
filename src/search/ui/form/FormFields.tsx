import type { ReactNode } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/ui/buttons/Button';
import { ToggleSwitch } from '@/ui/forms/ToggleSwitch';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import type { PictureSource } from '@/ui/images/PictureSource';
import { FadeIn } from '@/ui/motion/FadeIn';
import { FittedText } from '@/ui/text/FittedText';
import { Space, useTheme } from '@/ui/theme/theme';
import { formIconTint, getFormStyles } from './getFormStyles';

type Props = {
	/** The name of the field, shown while it is empty. */
	label: string;
	text?: string;
	picture?: PictureSource;
	/** Whether the place is the user's location. */
	isHere?: boolean;
	/** 1 by default; more for long names. */
	numberOfLines?: number;
	style?: StyleProp<ViewStyle>;
	testID?: string;
	onPress: () => void;
};

/** A field that opens a picker when tapped. */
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

type FormSwitchProps = {
	label: string;
	value: boolean;
	onChange: () => void;
	/** The visible label. */
	children: ReactNode;
};

/** A switch at the right end of a row. */
export const FormSwitch = ({ label, value, onChange, children }: FormSwitchProps) => (
	<View style={styles.switchRow}>
		{children}
		<ToggleSwitch label={label} onChange={onChange} value={value} />
	</View>
);

type SearchButtonProps = {
	title: string;
	/** Absent while the form is incomplete. */
	onPress?: () => void;
};

/** Keeps its background colour when disabled; only the text turns grey. */
export const SearchButton = ({ title, onPress }: SearchButtonProps) => (
	<Button
		disabled={!onPress}
		onPress={onPress}
		style={getFormStyles(useTheme()).button}
		text={title}
		textStyle={styles.buttonText}
	/>
);

export const AnimatedSearchFormWrapper = (row: {
	style?: StyleProp<ViewStyle>;
	children: ReactNode;
}) => <FadeIn delay={0} {...row} />;

const styles = StyleSheet.create({
	switchRow: {
		alignItems: 'center',
		flexDirection: 'row',
		gap: Space.m,
		justifyContent: 'flex-end',
		minHeight: 32,
	},
	buttonText: { fontSize: 16 },
});
