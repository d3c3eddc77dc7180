import { useEffect, useRef, useState } from 'react';
import {
	Pressable,
	type StyleProp,
	StyleSheet,
	type TextInput,
	type TextInputProps,
	type ViewStyle,
} from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import { useHasTabletWidth } from '../screen/useHasTabletWidth';
import { Colors, DarkColors } from '../theme/Colors';
import { useTheme } from '../theme/theme';
import { TarvolinTextInput } from './TarvolinTextInput';

type Props = Omit<TextInputProps, 'style'> & {
	value: string;
	placeholder: string;
	onChangeText: (text: string) => void;
	/** For fields that aren't at the top of a screen. */
	style?: StyleProp<ViewStyle>;
};

/** A search field for results that update while the user types. */
export function SearchField({ value, placeholder, onChangeText, style, ...input }: Props) {
	const field = useRef<TextInput>(null);
	const atTop = [styles.atTop, useHasTabletWidth() ? styles.column : styles.wholeWidth];
	const clear = () => {
		onChangeText('');
		field.current?.focus();
	};
	return (
		<TarvolinTextInput
			accessibilityLabel={placeholder}
			blurOnSubmit={false}
			containerStyle={[styles.frame, useTheme() === 'dark' && styles.darkFrame, style ?? atTop]}
			leftAccessory={
				<Picture size={18} source={Images.navigation.searchGrey} style={styles.magnifier} />
			}
			onChangeText={onChangeText}
			placeholder={placeholder}
			ref={field}
			returnKeyType="done"
			rightAccessory={
				value !== '' && (
					<Pressable
						accessibilityLabel={LocalizedStrings.filters.clear}
						accessibilityRole="button"
						onPress={clear}
						style={styles.clear}
					>
						<Picture size={12} source={Images.navigation.cross} tint={Colors.battleshipGrey} />
					</Pressable>
				)
			}
			value={value}
			{...input}
		/>
	);
}

/** Milliseconds without typing before the backend is asked. */
const pause = 250;

/** The text after the user has paused typing. Clearing the field takes effect at once. */
export function useSettledText(text: string): string {
	const [settled, setSettled] = useState(text);
	useEffect(() => {
		const timer = setTimeout(() => setSettled(text), text ? pause : 0);
		return () => clearTimeout(timer);
	}, [text]);
	return settled;
}

const styles = StyleSheet.create({
	// As high as with the clear button, so that the content below doesn't move.
	frame: { minHeight: 46 },
	atTop: { marginBottom: 2, marginTop: 10 },
	column: { alignSelf: 'center', width: 560 },
	wholeWidth: { marginHorizontal: 20 },
	// On a dark screen the border alone is hardly visible.
	darkFrame: { backgroundColor: DarkColors.border },
	magnifier: { marginLeft: 12 },
	clear: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
});
