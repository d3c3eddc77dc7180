import { useNavigationState, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { useCloseScreen } from '@/navigation/navigation';
import { Images } from '../images/Images';
import { Picture } from '../images/Picture';
import type { PictureSource } from '../images/PictureSource';

interface Look {
	tintColor?: string;
	style?: StyleProp<ViewStyle>;
	_testID?: string;
}

interface HeaderButtonProps extends Look {
	source: PictureSource;
	label: string;
	disabled?: boolean;
	onPress: () => void;
}

/** An icon button in a screen's header. */
export function HeaderButton({
	source,
	label,
	tintColor,
	style,
	disabled,
	onPress,
	_testID,
}: HeaderButtonProps) {
	return (
		<Pressable
			accessibilityLabel={label}
			accessibilityRole="button"
			disabled={disabled}
			hitSlop={5}
			onPress={onPress}
			style={({ pressed }) => [styles.button, style, pressed && styles.pressed]}
			testID={_testID}
		>
			<Picture size={24} source={source} tint={tintColor} />
		</Pressable>
	);
}

interface BackButtonProps extends Look {
	/** Runs instead of closing the screen. */
	action?: () => void;
}

export function NavigationBarBackButton({ action, ...look }: BackButtonProps) {
	const close = useCloseScreen();
	return (
		<HeaderButton
			label={LocalizedStrings.flights.booking.seatSelection.info.back}
			onPress={action ?? close}
			source={Images.navigation.back}
			{...look}
		/>
	);
}

interface CloseButtonProps extends Look {
	/** Runs before the screen closes. */
	action?: () => void;
	/** With false, `action` has to close the screen. */
	goBackAfter?: boolean;
}

export function NavigationBarCloseButton({
	action,
	goBackAfter = true,
	...look
}: CloseButtonProps) {
	const close = useCloseScreen();
	return (
		<HeaderButton
			label={LocalizedStrings.profile.preferences.button.close}
			onPress={() => {
				action?.();
				if (goBackAfter) close();
			}}
			source={Images.navigation.cross}
			{...look}
		/>
	);
}

/** A back arrow, or a cross on the first screen of a stack, where it closes the whole stack. */
export function NavigationBarLeftButton(look: Look) {
	const { key } = useRoute();
	const isFirst = useNavigationState(({ routes }) => routes[0]?.key === key);
	const Button = isFirst ? NavigationBarCloseButton : NavigationBarBackButton;
	return <Button {...look} />;
}

interface ShareButtonProps extends Look {
	/**
	 * Resolves when the share sheet has closed. The backend may need some time for the link before it
	 * opens.
	 */
	onPress: () => Promise<unknown>;
	disabled?: boolean;
}

export function NavigationBarShareButton({ onPress, disabled, style, ...look }: ShareButtonProps) {
	const [isSharing, setSharing] = useState(false);
	const share = () => {
		setSharing(true);
		onPress().finally(() => setSharing(false));
	};
	return (
		<HeaderButton
			disabled={disabled || isSharing}
			label={LocalizedStrings.moreMenu.share}
			onPress={share}
			source={Images.navigation.share}
			style={[style, isSharing && styles.waiting]}
			{...look}
		/>
	);
}

const styles = StyleSheet.create({
	button: { padding: 10 },
	pressed: { opacity: 0.75 },
	waiting: { opacity: 0.4 },
});
