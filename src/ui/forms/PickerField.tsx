import { type ReactNode, useState } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { BottomModal } from './BottomModal';

type Props = {
	/** What is chosen here. */
	label: string;
	onOpen?: () => void;
	/** The platform's picker: a wheel in a sheet on iOS, a list or dialog that opens from the field elsewhere. */
	picker: (place: { label: string; isWheel: boolean; onOpen?: () => void }) => ReactNode;
	style?: StyleProp<ViewStyle>;
	/** The value as the field shows it. */
	children: ReactNode;
};

/** A field whose value comes from the platform's own picker. */
export function PickerField({ label, onOpen, picker, style, children }: Props) {
	const [isOpen, setIsOpen] = useState(false);
	if (!DeviceProfile.isIOS) {
		return (
			<View style={style}>
				{children}
				{picker({ label, isWheel: false, onOpen })}
			</View>
		);
	}
	const open = () => {
		onOpen?.();
		setIsOpen(true);
	};
	return (
		<>
			<Pressable accessibilityLabel={label} accessibilityRole="button" onPress={open} style={style}>
				{children}
			</Pressable>
			<BottomModal onClose={() => setIsOpen(false)} visible={isOpen}>
				{picker({ label, isWheel: true })}
			</BottomModal>
		</>
	);
}
