import { useRef } from 'react';
import { Pressable, StyleSheet, type TextInput } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { keyboard } from '@/platform/keyboard';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { TestIDGenerator } from '@/ui/testIds/TestIDGenerator';
import { Colors } from '@/ui/theme/Colors';
import { DarkColors } from '@/ui/theme/DarkColors';
import { useTheme } from '@/ui/theme/useTheme';

type Props = {
	text: string;
	placeholder: string;
	autoFocus: boolean;
	onChangeText: (text: string) => void;
	/** Tells whether the key has done its work: then it doesn't move the cursor. */
	onKey: (key: string) => boolean;
	onSubmit: () => void;
};

/** Where a place is typed. */
export function PlaceField({ text, placeholder, autoFocus, onChangeText, onKey, onSubmit }: Props) {
	const field = useRef<TextInput>(null);
	const clear = () => {
		onChangeText('');
		field.current?.focus();
	};
	return (
		<TarvolinTextInput
			accessibilityLabel={placeholder}
			autoCapitalize="words"
			autoCorrect={false}
			autoFocus={autoFocus}
			blurOnSubmit={false}
			containerStyle={[styles.frame, useTheme() === 'dark' && styles.darkFrame]}
			leftAccessory={
				<Picture size={18} source={Images.navigation.searchGrey} style={styles.magnifier} />
			}
			onChangeText={onChangeText}
			onFocus={() => {
				// Coming back to the browser's window focuses the field too, and must not wipe it.
				if (!keyboard.isVisible()) onChangeText('');
			}}
			onKeyPress={(event) => {
				if (onKey(event.nativeEvent.key)) event.preventDefault();
			}}
			onSubmitEditing={onSubmit}
			placeholder={placeholder}
			ref={field}
			returnKeyType="done"
			rightAccessory={
				text !== '' && (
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
			testID={TestIDGenerator.Suggestions.navigation.textField.top}
			value={text}
		/>
	);
}

const styles = StyleSheet.create({
	frame: {
		marginBottom: 2,
		marginTop: 10,
		// As high as with the button that clears it: the rows below stay where they are.
		minHeight: 46,
		...(DeviceProfile.isPad ? { alignSelf: 'center', width: 560 } : { marginHorizontal: 20 }),
	},
	// On a dark screen the border alone is hardly seen.
	darkFrame: { backgroundColor: DarkColors.border },
	magnifier: { marginLeft: 12 },
	clear: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
});
