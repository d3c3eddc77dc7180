import type { ComponentProps, ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { ShownValue } from '@/booking/ui/ShownValue';
import { inCapitals } from '@/l10n/Localization';
import { CaptionedContainer } from '@/ui/forms/CaptionedContainer';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { StyleHelper } from '@/ui/theme/Style';
import { Space } from '@/ui/theme/theme';

interface InputProps extends Omit<ComponentProps<typeof TarvolinTextInput>, 'isError'> {
	label: string;
	error?: string;
	/** Rendered beside the field. */
	children?: ReactNode;
}

/** A text field that shows its error in the caption. */
export function ProfileInput({ label, error, children, ...input }: InputProps) {
	return (
		<CaptionedContainer caption={inCapitals(label)} error={error && inCapitals(error)}>
			<View style={styles.row}>
				<TarvolinTextInput
					accessibilityLabel={label}
					blurOnSubmit={false}
					clearButtonMode="while-editing"
					containerStyle={StyleHelper.flex1}
					isError={error !== undefined}
					{...input}
				/>
				{children}
			</View>
		</CaptionedContainer>
	);
}

interface PickedProps {
	label: string;
	value: string;
	/** Opens the search for a new value. */
	onPress: () => void;
}

/** Looks like a text field, but its value comes from a search. */
export const PickedValue = ({ label, value, onPress }: PickedProps) => (
	<CaptionedContainer caption={inCapitals(label)}>
		<Pressable
			accessibilityLabel={value ? `${label}: ${value}` : label}
			accessibilityRole="button"
			onPress={onPress}
		>
			<ShownValue hasPicker={false} value={value} />
		</Pressable>
	</CaptionedContainer>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: Space.s } });
