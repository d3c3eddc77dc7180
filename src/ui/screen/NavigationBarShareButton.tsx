/*
 * Puts a share button in a header and blocks it, dimmed, from the tap until the caller's promise
 * settles. This keeps a second tap from starting another share while the first waits for its link.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LocalizedStrings } from '@/l10n/LocalizedStrings';
import { Images } from '../images/Images';
import { HeaderButton } from './HeaderButton';

interface Props {
	/** Ends when the sheet has closed. Before it opens, the backend may take its time for the link. */
	onPress: () => Promise<unknown>;
	disabled?: boolean;
	tintColor?: string;
	style?: StyleProp<ViewStyle>;
	_testID?: string;
}

export function NavigationBarShareButton({ onPress, disabled, style, ...look }: Props) {
	const [isSharing, setSharing] = useState(false);
	const share = () => {
		setSharing(true);
		// `finally` also runs after a rejection, so a failed share leaves the button ready for
		// another try.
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

const styles = StyleSheet.create({ waiting: { opacity: 0.4 } });
