import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { CaptionedContainer } from '@/ui/forms/CaptionedContainer';
import { PickerField } from '@/ui/forms/PickerField';
import { getFieldStyles } from '@/ui/forms/TarvolinTextInput';
import { Images } from '@/ui/images/Images';
import { Picture } from '@/ui/images/Picture';
import { useTheme } from '@/ui/theme/theme';

type Props = {
	value?: string | null;
	/** Whether to show an arrow, because tapping opens a picker. */
	hasPicker?: boolean;
};

/** Looks like a text field but isn't one. The element around it handles taps and has the label. */
export function ShownValue({ value, hasPicker = true }: Props) {
	const { frame, input } = getFieldStyles(useTheme());
	return (
		<View aria-hidden style={frame}>
			<Text numberOfLines={1} style={[input, styles.text]}>
				{value}
			</Text>
			{hasPicker && (
				<Picture size={12} source={Images.rewards.chartChevronDown} style={styles.chevron} />
			)}
		</View>
	);
}

type PickedValueProps = Omit<ComponentProps<typeof PickerField>, 'label' | 'value' | 'children'> & {
	caption: string;
	value?: string | null;
};

/** A field with a caption, filled in by the platform's picker. */
export const PickedValue = ({ caption, value, style, ...field }: PickedValueProps) => (
	<CaptionedContainer caption={caption} style={style}>
		<PickerField {...field} label={value ? `${caption}: ${value}` : caption}>
			<ShownValue value={value} />
		</PickerField>
	</CaptionedContainer>
);

const styles = StyleSheet.create({
	text: { lineHeight: 42 },
	chevron: { marginRight: 12 },
});
