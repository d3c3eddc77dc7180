import type { ReactNode } from 'react';
import { Modal, Pressable, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { TextButton } from '../buttons/TextButton';
import { Colors } from '../theme/Colors';
import { Fonts } from '../theme/theme';

interface Props {
	visible: boolean;
	/** What is chosen in it. */
	label: string;
	/** Asked for by the Close button, a tap beside the panel and the system's "back"; the owner hides the sheet. */
	onClose: () => void;
	children: ReactNode;
}

/** A plain sheet at the bottom edge, for the pickers of iOS. */
export function BottomModal({ visible, label, onClose, children }: Props) {
	if (!visible) return null;
	const close = LocalizedStrings.profile.preferences.button.close;
	return (
		<Modal animationType="slide" aria-label={label} onRequestClose={onClose} transparent>
			<Pressable accessibilityLabel={close} onPress={onClose} style={styles.above} />
			<SafeAreaView edges={['bottom']} style={styles.panel}>
				<TextButton
					onPress={onClose}
					style={styles.button}
					textStyle={styles.buttonLabel}
					title={close}
				/>
				{children}
			</SafeAreaView>
		</Modal>
	);
}

const styles = StyleSheet.create({
	above: { flex: 1 },
	panel: { backgroundColor: Colors.white, boxShadow: '0 0 8px rgba(0, 0, 0, 0.2)', elevation: 2 },
	button: { alignSelf: 'flex-end', paddingHorizontal: 20, paddingVertical: 12 },
	buttonLabel: { color: Colors.skyBlue, fontFamily: Fonts.bold },
});
