import { type Ref, useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { Fonts, Roles, Space, themedStyle, useTheme } from '@/ui/theme/theme';

interface Props {
	ref: Ref<TextInput>;
	/** Number of digits. */
	length: number;
	value: string;
	onChange: (code: string) => void;
	onFocus: () => void;
}

/**
 * One cell per digit. An invisible text field covers them, so that phones can fill in a received
 * code.
 */
export function CodeField({ ref, length, value, onChange, onFocus }: Props) {
	const styles = getStyles(useTheme());
	const [isFocused, setFocused] = useState(false);
	const cell = { minWidth: Math.round(120 / length) };
	const lineHeight = Math.round(200 / length);
	const digit = { fontSize: Math.round(168 / length), lineHeight };
	const change = (text: string) => {
		const code = text.replace(/\s/g, '').slice(0, length);
		if (code !== value) onChange(code);
	};
	return (
		// Keeps taps from the screen, which would close the keyboard.
		<Pressable accessible={false} style={styles.row} tabIndex={-1}>
			{Array.from({ length }, (_, place) => {
				const isNext = isFocused && place === value.length;
				return (
					<View
						aria-hidden
						// biome-ignore lint/suspicious/noArrayIndexKey: the cells never change their order
						key={place}
						style={[styles.cell, cell, isNext && styles.next]}
					>
						<Text style={[styles.digit, digit]}>{value[place] ?? (isNext ? '|' : ' ')}</Text>
					</View>
				);
			})}
			<TextInput
				accessibilityLabel={LocalizedStrings.activation.subheader}
				autoComplete="one-time-code"
				// Phones ignore `focus()` until the opening screen is in the window.
				autoFocus
				caretHidden
				keyboardType="number-pad"
				onBlur={() => setFocused(false)}
				onChangeText={change}
				onFocus={() => {
					setFocused(true);
					onFocus();
				}}
				ref={ref}
				style={[styles.input, { paddingBottom: lineHeight }]}
				testID={TestIDGenerator.Account.oneTimeCode}
				value={value}
			/>
		</Pressable>
	);
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		row: { alignSelf: 'center', flexDirection: 'row', gap: Space.m },
		cell: { alignItems: 'center', borderBottomColor: colors.unselected, borderBottomWidth: 2 },
		next: { borderBottomColor: colors.action },
		digit: { color: colors.text, fontFamily: Fonts.medium },
		input: {
			...StyleSheet.absoluteFill,
			color: Colors.transparent,
			// A tap on any cell puts the cursor behind the last digit, since the text only fills the upper
			// left corner.
			fontSize: 1,
			outlineStyle: 'solid',
			outlineWidth: 0,
		},
	}),
);
