import { type ReactNode, type Ref, use, useState } from 'react';
import {
	Animated,
	type KeyboardTypeOptions,
	type StyleProp,
	StyleSheet,
	TextInput,
	type TextInputProps,
	type ViewStyle,
} from 'react-native';
import { Constants } from '@/core/constants/Constants';
import { latinDigits } from '@/core/text/numbers';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Colors, DarkColors } from '../theme/Colors';
import { Fonts, Radius, Roles, themedStyle, useTheme } from '../theme/theme';
import { CaptionContext } from './CaptionedContainer';

const { invalidFormat } = LocalizedStrings.profile.preferences.validation;

interface Props extends TextInputProps {
	/** For moving the focus to the text field. */
	ref?: Ref<TextInput>;
	leftAccessory?: ReactNode;
	rightAccessory?: ReactNode;
	isError?: boolean;
	isDisabled?: boolean;
	/** Style of the frame; `style` is for the text. */
	containerStyle?: StyleProp<ViewStyle>;
}

/** A text field with a frame whose border shows focus and errors. */
export function TarvolinTextInput({
	leftAccessory,
	rightAccessory,
	isError = false,
	isDisabled = false,
	containerStyle,
	style,
	onChangeText,
	onFocus,
	onBlur,
	...input
}: Props) {
	const theme = useTheme();
	const { border, action, placeholder } = palette[theme];
	const styles = getFieldStyles(theme);
	const caption = use(CaptionContext);
	const [focus] = useState(() => new Animated.Value(0));
	// The native driver can't animate colours.
	const moveFocus = (toValue: number) =>
		Animated.timing(focus, { toValue, duration: 200, useNativeDriver: false }).start();
	const resting = isError && !isDisabled ? Colors.salmonTwo : border;
	// Always use the animated colour: removing it from the frame would stop a running animation
	// halfway, to be continued later.
	const borderColor = focus.interpolate({
		inputRange: [0, 1],
		outputRange: [resting, isError || isDisabled ? resting : action],
	});

	return (
		<Animated.View
			style={[styles.frame, { borderColor }, isDisabled && styles.disabled, containerStyle]}
		>
			{leftAccessory}
			<TextInput
				accessibilityHint={isError ? invalidFormat : undefined}
				accessibilityLabel={caption}
				// Browsers support `aria-invalid` but no hints, phones only hints.
				aria-invalid={isError}
				// Phones would change names and addresses.
				autoCorrect={false}
				// Keeps screenshots of two runs identical.
				caretHidden={Constants.IS_MAESTRO_SCREENSHOT_TEST}
				editable={!isDisabled}
				placeholderTextColor={placeholder}
				{...input}
				onChangeText={(text) => onChangeText?.(withoutExtras(text, input.keyboardType))}
				onBlur={(event) => {
					onBlur?.(event);
					moveFocus(0);
				}}
				onFocus={(event) => {
					onFocus?.(event);
					moveFocus(1);
				}}
				style={[styles.input, style]}
			/>
			{rightAccessory}
		</Animated.View>
	);
}

function withoutExtras(text: string, keyboard?: KeyboardTypeOptions) {
	// Phones add a blank after a suggested e-mail address. Browsers remove it themselves.
	if (keyboard === 'email-address') return text.trim();
	// Phone numbers copied from the contacts are between invisible marks.
	return keyboard?.endsWith('-pad') ? latinDigits(text.replace(/\p{Cf}/gu, '')) : text;
}

const palette = {
	light: { ...Roles.light, border: Colors.border, locked: Colors.light_grey },
	dark: { ...Roles.dark, border: DarkColors.placeholder, locked: DarkColors.border },
};

/** The look of a text field, also for fields that only show a value. */
export const getFieldStyles = themedStyle(palette, (colors) =>
	StyleSheet.create({
		frame: {
			alignItems: 'center',
			borderColor: colors.border,
			borderRadius: Radius.small,
			borderWidth: 1,
			flexDirection: 'row',
		},
		disabled: { backgroundColor: colors.locked },
		input: {
			alignSelf: 'stretch',
			color: colors.text,
			flex: 1,
			fontFamily: Fonts.medium,
			fontSize: 14,
			minHeight: 42,
			// Browsers give inputs a minimum width, which would overflow a narrow frame.
			minWidth: 0,
			// The frame shows the focus. Browsers draw their own outline at any width unless its style is
			// set.
			outlineStyle: 'solid',
			outlineWidth: 0,
			paddingHorizontal: 12,
		},
	}),
);
