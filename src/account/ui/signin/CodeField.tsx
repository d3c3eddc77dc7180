import { type Ref, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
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
	const digit = { fontSize: Math.round(168 / length) };
	return (
		<View style={styles.row}>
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
				maxLength={length}
				onBlur={() => setFocused(false)}
				onChangeText={onChange}
				onFocus={() => {
					setFocused(true);
					onFocus();
				}}
				ref={ref}
				style={styles.input}
				testID={TestIDGenerator.Account.oneTimeCode}
				value={value}
			/>
		</View>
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
			outlineStyle: 'solid',
			outlineWidth: 0,
		},
	}),
);
