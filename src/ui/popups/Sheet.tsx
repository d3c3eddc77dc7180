import { createContext, type ReactNode, type Ref, use } from 'react';
import {
	type ScrollView,
	StyleSheet,
	Text,
	useWindowDimensions,
	View,
	type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeviceProfile } from '@/core/device/DeviceProfile';
import { drawsBeneathBars } from '@/core/device/drawsBeneathBars';
import { isFloating } from '../keyboard/isFloating';
import { useKeyboardFrame } from '../keyboard/useKeyboardFrame';
import { AlertStyle, DarkAlertStyle } from '../theme/Style';
import { Radius, Roles, Space, Typography, themedStyle, useTheme } from '../theme/theme';
import { AlertHelper } from './AlertHelper';
import { ScrollingBody } from './ScrollingBody';

const TallContext = createContext(false);

/**
 * Opens a `Sheet` over the screen: at the bottom on phones, in the middle on tablets. A tap on the
 * background closes it without a change; its own button calls `AlertHelper.dismiss()` and then
 * passes the selection on.
 */
export function showSheet(sheet: ReactNode) {
	AlertHelper.showCustom(sheet, DeviceProfile.isPad ? 'alert' : 'bottom', true);
}

/** For much content: covers nearly the whole screen of a phone, or one side of a tablet. */
export function showTallSheet(sheet: ReactNode) {
	AlertHelper.showCustom(
		<TallContext value>{sheet}</TallContext>,
		DeviceProfile.isPad ? 'leftPanel' : 'fullScreenBottom',
		true,
	);
}

interface Props {
	title?: string;
	/** Shown instead of the title, for example a `BigHeader` or tabs. */
	header?: ReactNode;
	/** Set their own margins, as `foot` does. */
	children: ReactNode;
	/** The children scroll by themselves when space is short. */
	hasOwnScroll?: boolean;
	scrollRef?: Ref<ScrollView>;
	/** Stays in view below the content, for example the "Done" button. */
	foot?: ReactNode;
	/** Replaces the default width of popups on tablets. */
	tabletWidth?: number;
	testID?: string;
}

/** The frame of the content of `showSheet` and `showTallSheet`. */
export function Sheet({
	title,
	header,
	children,
	hasOwnScroll,
	scrollRef,
	foot,
	tabletWidth,
	testID,
}: Props) {
	const isTall = use(TallContext);
	const styles = getStyles(useTheme());
	const body = isTall ? styles.tallBody : styles.body;
	return (
		<View
			style={[
				styles.sheet,
				DeviceProfile.isPad ? !isTall && styles.popup : styles.bottomSheet,
				useSheetSize(isTall),
				DeviceProfile.isPad && !!tabletWidth && { maxWidth: tabletWidth, width: tabletWidth },
			]}
			testID={testID}
		>
			{title !== undefined && (
				<Text accessibilityRole="header" style={styles.title}>
					{title}
				</Text>
			)}
			{header}
			{hasOwnScroll ? (
				<View style={body}>{children}</View>
			) : (
				<ScrollingBody ref={scrollRef} style={body}>
					{children}
				</ScrollingBody>
			)}
			{foot && <View style={styles.foot}>{foot}</View>}
		</View>
	);
}

/** Height of the screen that stays visible above a sheet. */
const ABOVE = 44;

/** The sheet's size, reduced by the keyboard. */
function useSheetSize(isTall: boolean): ViewStyle {
	const { width, height } = useWindowDimensions();
	const { top, bottom } = useSafeAreaInsets();
	const keyboard = useKeyboardFrame();
	const { isIOS, isPad } = DeviceProfile;
	// On older Android versions the system resizes the window itself.
	const covers = (isIOS || drawsBeneathBars()) && !!keyboard && !isFloating(keyboard, width);
	// Android's keyboard height doesn't include the system bar below the keyboard.
	const covered = covers ? keyboard.height + (isIOS ? 0 : bottom) : 0;
	const free = height - top - ABOVE;
	if (isTall) {
		const paddingBottom = Math.max(bottom, covered);
		return isPad
			? { flex: 1, maxWidth: width, paddingBottom, paddingTop: top, width: AlertStyle.maxWidth }
			: { height: free, paddingBottom };
	}
	if (isPad) {
		return { maxHeight: free - ABOVE - covered, maxWidth: width, width: AlertStyle.maxWidth };
	}
	// On Android the whole popup moves above the keyboard.
	return isIOS
		? { maxHeight: free, paddingBottom: Math.max(bottom, covered) }
		: { maxHeight: free - covered, paddingBottom: bottom };
}

const getStyles = themedStyle(Roles, (colors) =>
	StyleSheet.create({
		sheet: { backgroundColor: colors.surface, overflow: 'hidden' },
		bottomSheet: { borderTopLeftRadius: Radius.large, borderTopRightRadius: Radius.large },
		popup: colors === Roles.dark ? DarkAlertStyle : AlertStyle,
		title: {
			...Typography.title,
			color: colors.text,
			paddingBottom: Space.m,
			paddingHorizontal: Space.l,
			paddingTop: 24,
		},
		body: { flexGrow: 0, flexShrink: 1 },
		tallBody: { flex: 1 },
		foot: { borderTopColor: colors.line, borderTopWidth: StyleSheet.hairlineWidth },
	}),
);
