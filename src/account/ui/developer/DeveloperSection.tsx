import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { CaptionedContainer } from '@/ui/forms/CaptionedContainer';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { Roles, Space, useTheme } from '@/ui/theme/theme';

/** A section of the developer screens: fields, and buttons below them. */
export const DeveloperSection = ({
	caption,
	children,
}: {
	caption: string;
	children: ReactNode;
}) => (
	<CaptionedContainer caption={caption} style={styles.section}>
		<View style={styles.parts}>{children}</View>
	</CaptionedContainer>
);

/** Puts buttons side by side. */
export const ButtonRow = ({ children }: { children: ReactNode }) => (
	<View style={styles.row}>{children}</View>
);

/** A text field without automatic capitals, for keys and addresses. */
export const PlainField = (input: ComponentProps<typeof TarvolinTextInput>) => (
	<TarvolinTextInput autoCapitalize="none" clearButtonMode="while-editing" {...input} />
);

/** Monospaced text that can be selected and copied. */
export function CodeText({ code, style }: { code: string; style?: StyleProp<TextStyle> }) {
	const { text } = Roles[useTheme()];
	return (
		<Text selectable style={[styles.code, { color: text }, style]}>
			{code}
		</Text>
	);
}

const styles = StyleSheet.create({
	code: { fontFamily: DeviceProfile.isIOS ? 'Menlo' : 'monospace', fontSize: 11 },
	section: { marginBottom: Space.l },
	parts: { gap: Space.s },
	row: { flexDirection: 'row', gap: Space.s },
});
