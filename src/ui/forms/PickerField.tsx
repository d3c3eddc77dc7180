import { type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Modal, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import type { SelectionListHandle } from '@/platform/contracts/SelectionList';

import { TextButton } from '../buttons/TextButton';
import { Colors } from '../theme/Colors';
import { Fonts, Roles, useTheme } from '../theme/theme';

type Place = {
	label: string;
	isWheel: boolean;
	isDark: boolean;
	onOpen?: () => void;
	ref?: Ref<SelectionListHandle>;
};

type Props = {
	/** What the picker selects, for screen readers. */
	label: string;
	/** The value for VoiceOver, which reads the label instead of what the field shows. */
	value?: string;
	onOpen?: () => void;
	/** Called when the sheet on iOS has closed; on other platforms a selection closes the picker. */
	onClose?: () => void;
	/**
	 * The platform's picker: a wheel in a sheet on iOS, elsewhere a list or dialog that opens from
	 * the field.
	 */
	picker: (place: Place) => ReactNode;
	/** Opens the picker from code; outside iOS this needs a `SelectionList`. */
	ref?: Ref<SelectionListHandle>;
	style?: StyleProp<ViewStyle>;
	/** The value as shown in the field. */
	children: ReactNode;
};

/** Milliseconds within which a second tap counts as a double tap. */
const TAP_TIME = 1000;

/** A field that opens the platform's own picker. */
export function PickerField({
	label,
	value,
	onOpen,
	onClose,
	picker,
	ref,
	style,
	children,
}: Props) {
	const [isOpen, setIsOpen] = useState(false);
	const [openings, setOpenings] = useState(0);
	const openedAt = useRef(-TAP_TIME);
	const isDark = useTheme() === 'dark';
	const open = () => {
		// iPhones keep a sheet that is replaced while it slides in: unseen, it would catch all taps.
		if (performance.now() - openedAt.current < TAP_TIME) return;
		openedAt.current = performance.now();
		onOpen?.();
		setIsOpen(true);
		setOpenings((count) => count + 1);
	};
	const close = () => {
		setIsOpen(false);
		onClose?.();
	};
	useImperativeHandle(DeviceProfile.isIOS ? ref : undefined, () => ({ open }));
	if (!DeviceProfile.isIOS) {
		return (
			<View style={style}>
				{children}
				{picker({ label, isWheel: false, isDark, onOpen, ref })}
			</View>
		);
	}
	return (
		<>
			<Pressable
				accessibilityLabel={label}
				accessibilityRole="button"
				accessibilityValue={{ text: value }}
				onPress={open}
				style={style}
			>
				{children}
			</Pressable>
			{/* React Native doesn't notice when a popup closes its sheet, so each tap opens a new one. */}
			<BottomModal key={openings} label={label} onClose={close} visible={isOpen}>
				{picker({ label, isWheel: true, isDark })}
			</BottomModal>
		</>
	);
}

interface BottomModalProps {
	visible: boolean;
	/** What the sheet selects, for screen readers. */
	label: string;
	/**
	 * Called by the Close button, a tap on the background and the system's "back"; the parent hides
	 * the sheet.
	 */
	onClose: () => void;
	children: ReactNode;
}

/** A plain sheet at the bottom edge, for the pickers on iOS. */
export function BottomModal({ visible, label, onClose, children }: BottomModalProps) {
	const { surface } = Roles[useTheme()];
	if (!visible) return null;
	const close = LocalizedStrings.profile.preferences.button.close;
	return (
		<Modal animationType="slide" aria-label={label} onRequestClose={onClose} transparent>
			<Pressable accessibilityLabel={close} onPress={onClose} style={styles.above} />
			<SafeAreaView edges={['bottom']} style={[styles.panel, { backgroundColor: surface }]}>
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
	panel: { boxShadow: '0 0 8px rgba(0, 0, 0, 0.2)', elevation: 2 },
	button: { alignSelf: 'flex-end', paddingHorizontal: 20, paddingVertical: 12 },
	buttonLabel: { color: Colors.skyBlue, fontFamily: Fonts.bold },
});
