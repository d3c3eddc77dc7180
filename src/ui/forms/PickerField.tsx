import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import type { SelectionListHandle } from '@/platform/contracts/SelectionList';
import { BottomModal } from './BottomModal';

type Place = {
	label: string;
	isWheel: boolean;
	onOpen?: () => void;
	ref?: Ref<SelectionListHandle>;
};

type Props = {
	/** What is chosen here. */
	label: string;
	onOpen?: () => void;
	/** The platform's picker: a wheel in a sheet on iOS, a list or dialog that opens from the field elsewhere. */
	picker: (place: Place) => ReactNode;
	/** Opens the picker from code; a `SelectionList` is needed for that. */
	ref?: Ref<SelectionListHandle>;
	style?: StyleProp<ViewStyle>;
	/** The value as the field shows it. */
	children: ReactNode;
};

/** A field whose value comes from the platform's own picker. */
export function PickerField({ label, onOpen, picker, ref, style, children }: Props) {
	const [isOpen, setIsOpen] = useState(false);
	const open = () => {
		onOpen?.();
		setIsOpen(true);
	};
	useImperativeHandle(DeviceProfile.isIOS ? ref : undefined, () => ({ open }));
	if (!DeviceProfile.isIOS) {
		return (
			<View style={style}>
				{children}
				{picker({ label, isWheel: false, onOpen, ref })}
			</View>
		);
	}
	return (
		<>
			<Pressable accessibilityLabel={label} accessibilityRole="button" onPress={open} style={style}>
				{children}
			</Pressable>
			<BottomModal label={label} onClose={() => setIsOpen(false)} visible={isOpen}>
				{picker({ label, isWheel: true })}
			</BottomModal>
		</>
	);
}
