import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CaptionedContainer } from '@/ui/forms/CaptionedContainer';
import { TarvolinTextInput } from '@/ui/forms/TarvolinTextInput';
import { Space } from '@/ui/theme/theme';

/** One matter of the developers' screens: its fields, and below them its buttons. */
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

/** Side by side, all equally wide. */
export const ButtonRow = ({ children }: { children: ReactNode }) => (
	<View style={styles.row}>{children}</View>
);

/** Takes keys and addresses as they are typed. */
export const PlainField = (input: ComponentProps<typeof TarvolinTextInput>) => (
	<TarvolinTextInput
		autoCapitalize="none"
		autoCorrect={false}
		clearButtonMode="while-editing"
		{...input}
	/>
);

const styles = StyleSheet.create({
	section: { marginBottom: Space.l },
	parts: { gap: Space.s },
	row: { flexDirection: 'row', gap: Space.s },
});
